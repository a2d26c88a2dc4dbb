const day = 24 * 3600 * 1000;

export interface Review {
  id: number;
  course_id: number;
  user_id: number;
  name: string;
  comment: string;
  rating: number;
  created_at: string;
  approve_status: 0 | 1;
}

const voices: [name: string, comment: string, rating: number][] = [
  ["Lena", "I see moss everywhere now.", 5],
  ["Tomás", "Short lessons, long walks. Just right.", 5],
  ["Priya", "The film by the pond calmed me down more than any app.", 4.5],
  ["Oskar", "More on mushrooms, please.", 4],
  ["Mei", "My children ask for the next lesson.", 5],
  ["Yusuf", "Clear, kind and a little funny.", 4.5],
  ["Ingrid", "Good, though my garden is a balcony.", 3.5],
  ["Kwame", "The sheets print well.", 4],
  ["Sofia", "I drew my first leaf that looks like one.", 5],
  ["Daniel", "Some lessons could be longer.", 3],
  ["Aiko", "Ada Brook explains as if you were sitting next to her.", 5],
  ["Ruth", "Worth it for the first ninety seconds alone.", 4.5],
];

const reviewsOf = (course_id: number, startedAt: number): Review[] =>
  voices.map(([name, comment, rating], index) => ({
    id: 55_000 + (course_id % 1000) * 20 + index,
    course_id,
    user_id: 121 + index,
    name,
    comment,
    rating,
    created_at: new Date(startedAt - (index + 2) * 3 * day).toISOString(),
    approve_status: 1,
  }));

/** What learners have done in the school's courses, by learner or by course. */
export const createCourseRecords = (startedAt: number) => ({
  /** Finished lessons, the latest last. */
  completed: new Map<number, number[]>([[101, [1_003_001, 1_003_002]]]),
  /** Products that learners enrolled in while the school ran. */
  enrolled: new Map<number, number[]>(),
  reviews: [1002, 1003, 1004].flatMap((id) => reviewsOf(id, startedAt)),
  nextReview: 55_900,
});

export const questions = [
  { question: "Do I need anything before I start?", answer: "Shoes that may get wet, and a pencil." },
  {
    question: "How long do I keep the course?",
    answer: "As long as your access runs; we write before it ends.",
  },
  { question: "May I ask the teacher?", answer: "Yes, below every lesson. Answers come within two days." },
];
