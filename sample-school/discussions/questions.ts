/**
 * Builds the predefined questions and replies of the discussions, with all times counted back from
 * the server's start. createDiscussions turns the rows of a video lesson into questions and
 * collects their replies in one flat list, in which each reply names its question. It then adds a
 * question about the course and several under a community post, and returns everything with the
 * next free ids.
 */
const minute = 60_000;

export interface Reply {
  id: number;
  /**
   * The id of the question that is answered.
   */
  board: number;
  author: number;
  text: string;
  attachment: string | null;
  createdAt: number;
}

export interface Question {
  id: number;
  course: number;
  /**
   * Null for questions about a whole course or a community post.
   */
  lesson: number | null;
  post: number | null;
  author: number;
  message: string;
  tag: string | null;
  link: string | null;
  attachment: string | null;
  createdAt: number;
}

/** Converts a text to the format in which the app sends texts: encoded as UTF-8, with each byte as one character. */
const inBytes = (text: string) => Buffer.from(text, "utf8").toString("latin1");

const film = "Ninety seconds.mp4";
/** A question with its author (a learner's id), text and position in the video, and the replies with their authors. */
type Row = [author: number, text: string, second: number | null, replies?: [number, string][]];

const many = Array.from({ length: 12 }, (_, index): [number, string] => [
  [102, 103, 106, 107][index % 4],
  `Number ${12 - index} on my list was a beetle.`,
]);

/**
 * Newest first: the position sets both id and age. The eleven rows get the ids 51_012 down to
 * 51_002, and a new row at the end would collide with 51_001 below.
 */
const asked: Row[] = [
  [
    103,
    "Why does the wagtail come back to the same stone?",
    25,
    [
      [110, "It has found food there before. Watch how long it stays."],
      [101, "Mine stayed for a minute."],
    ],
  ],
  [101, "Is moss on the north side only?", 45, [[102, "Not in my garden."]]],
  [106, "How many species did you all find in ninety seconds?", null, many],
  [107, "Does \\(N = \\frac{M \\cdot C}{R}\\) hold for birds that know us?", 72],
  [102, "Où trouve-t-on des salamandres en été ?", 12],
  [103, "Which lens do you use for lichens?", 60, [[110, "A tenfold one. Hold it close to your eye."]]],
  [101, "May I count the same bird twice?", 30],
  [106, "Can we watch this outside without a connection?", null],
  [107, "What is the sound at the very start?", 3],
  [102, "How do I tell sedges from grasses?", 50, [[103, "Sedges have edges!"]]],
  [103, "Where was this filmed?", 8],
];

/** Comments on a post in a community. */
const aboutPost = [
  "Do I need a barlow lens as well?",
  "Which one do you take out first?",
  "Are the cheap ones any good?",
  "How do you clean them?",
];

export function createDiscussions(startedAt: number) {
  const replies: Reply[] = [];
  const questions = asked.map(([author, text, second, answers = []], index): Question => {
    const id = 51_012 - index;
    // The gaps grow with the square of the position: the first three questions are 20, 110 and 380
    // minutes old.
    const createdAt = startedAt - (index * index * 90 + 20) * minute;
    answers.forEach(([by, reply], place) => {
      // Replies are listed newest first as well. Of two, the first comes two minutes after the
      // question and the second one minute after it.
      const at = createdAt + (answers.length - place) * minute;
      // The id depends on the current length of the list, so each reply must be pushed before the
      // next one is built. The numbering continues across questions.
      const next = { id: 52_001 + replies.length, board: id, author: by, text: reply, attachment: null };
      replies.push({ ...next, createdAt: at });
    });
    const place = second === null ? "0:0:" : `0:${second}:${film}`;
    return {
      id,
      course: 1003,
      lesson: 1_003_001,
      post: null,
      author,
      message: inBytes(text),
      tag: "The First Ninety Seconds",
      link: `/learn//field-biology/10031/1003001?link:${place}`,
      attachment: null,
      createdAt,
    };
  });
  // Takes course, post and attachment from the last row, so asked needs at least eleven rows. At
  // 20,000 minutes it is older than that row, which is 9,020 minutes old.
  const aboutCourse: Question = {
    ...questions[10],
    id: 51_001,
    lesson: null,
    author: 106,
    message: "When does the next walk start?",
    tag: "Field Biology",
    link: "/learn//field-biology",
    createdAt: startedAt - 20_000 * minute,
  };
  // The authors are picked by position, so a fifth text would need a fifth author.
  const underPost = aboutPost.map(
    (text, index): Question => ({
      ...questions[10],
      id: 51_023 - index,
      course: 0,
      lesson: null,
      post: 8119,
      author: [102, 103, 106, 107][index],
      message: inBytes(text),
      tag: null,
      link: null,
      createdAt: startedAt - (index + 1) * 60 * minute,
    }),
  );
  return { questions: [...questions, aboutCourse, ...underPost], replies, next: 51_100, nextReply: 52_100 };
}
