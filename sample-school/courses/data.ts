const day = 24 * 3600 * 1000;

export interface Review {
  id: number;
  /** The reviewed course, or 0 if the review is about the school itself. */
  course_id: number;
  user_id: number;
  name: string;
  /** Most comments are percent-encoded, but some older ones are not. */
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
  ["Yusuf", "Clear, kind & a little funny.", 4.5],
  ["Ingrid", "Good, though my garden is a balcony.", 3.5],
  ["Kwame", "The sheets print well.", 4],
  ["Sofia", "I drew my first leaf that looks like one.", 5],
  ["Daniel", "Some lessons could be longer.", 3],
  ["Aiko", "The teacher explains as if you were sitting next to her.", 5],
];

/** The lowest id of the classmates, who appear in reviews but can't sign in. */
const firstClassmate = 121;

const review = (id: number, course_id: number, index: number, startedAt: number): Review => {
  const [name, comment, rating] = voices[index % voices.length];
  return {
    id,
    course_id,
    user_id: firstClassmate + index,
    name,
    comment: encodeURIComponent(comment),
    rating,
    created_at: new Date(startedAt - (index + 2) * 3 * day).toISOString(),
    approve_status: 1,
  };
};

const counts: [course: number, reviews: number][] = [
  [0, 23],
  [1002, 5],
  [1003, 3],
  [1004, 11],
  [4002, 12],
];

function createReviews(startedAt: number): Review[] {
  let next = 55_001;
  const all = counts.flatMap(([course, count]) =>
    Array.from({ length: count }, (_, index) => review(next++, course, index, startedAt)),
  );
  all[0].comment = "100%";
  const own = { user_id: 101, name: "Maya Fernandes" };
  return [
    ...all,
    { ...review(next++, 1003, 0, startedAt), ...own, rating: 4.5, approve_status: 0 },
    { ...review(next++, 1004, 1, startedAt), ...own },
  ];
}

export const createCourseRecords = (startedAt: number) => ({
  /** Ids of completed lessons by learner, in the order in which the learner completed them. */
  completed: new Map<number, number[]>([[101, [1_003_001, 1_003_002, 1_019_001]]]),
  /** Ids of unlocked lessons in courses whose lessons open one after another, by "learner/course". */
  unlocked: new Map<string, number[]>([["101/1005", [1_005_001, 1_005_002]]]),
  /** Number of consecutive study days, by learner. */
  streaks: new Map<number, number>(),
  /** If true, the JSON of some lessons is truncated. */
  isDamaged: false,
  reviews: createReviews(startedAt),
  nextReview: 55_900,
  /** URLs of certificate files, by "learner/course". */
  certificates: new Map<string, string>([["101/1019", "{{CDN_BASE_URL}}/certificates/pdf-basics.pdf"]]),
});

export const questions = [
  { question: "Do I need anything before I start?", answer: "Shoes that may get wet, and a pencil." },
  {
    question: "How long do I keep the course?",
    answer: "As long as your access runs; we write before it ends.",
  },
  { question: "May I ask the teacher?", answer: "Yes, below every lesson. Answers come within two days." },
];
