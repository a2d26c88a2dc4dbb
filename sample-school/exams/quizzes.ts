import type { School } from "../school";
import { type Attempt, almost, attempt, paused, running, tooLate } from "./attempts";

/** The API's codes for the status and kind of a test. */
const state = { unpublished: 1, published: 2, comingSoon: 3, scheduled: 4, expired: 5 } as const;
const kind = { general: 1, practice: 32, onPaper: 50 } as const;

export interface Quiz {
  id: number;
  title: string;
  status: keyof typeof state;
  kind: keyof typeof kind;
  minutes: number;
  questions: number;
  marks: number;
  retakes: number;
  /** `opens`, `closes` and `resultAfter` are days from the server's start. */
  opens?: number;
  closes?: number;
  resultAfter?: number;
  /** The main demo learner's attempts, oldest first. */
  attempts: Attempt[];
}

const quiz = (id: number, title: string, known: Partial<Quiz> = {}): Quiz => ({
  id,
  title,
  status: "published",
  kind: "general",
  minutes: 30,
  questions: 20,
  marks: 40,
  retakes: 3,
  attempts: [],
  ...known,
});

/** A first attempt that is still running. It doesn't count as an attempt until it is submitted. */
const firstRun = { ...running, retakes: 0 };

const single = [
  quiz(6001, "Cells Practice", { opens: -7, closes: 7, attempts: [attempt(24), attempt(31)] }),
  quiz(6002, "Weather Check", { kind: "practice", questions: 10, opens: -3, attempts: [firstRun] }),
  quiz(6003, "Grammar Finals", {
    opens: -9,
    closes: -1,
    resultAfter: 1,
    retakes: 0,
    attempts: [attempt(33)],
  }),
  quiz(6004, "Star Charts", { status: "scheduled", opens: 1, closes: 8 }),
  quiz(6005, "Tides and Moons", { status: "comingSoon", questions: 0, marks: 0 }),
  quiz(6006, "R&D", { attempts: [attempt(12), attempt(20), attempt(28)] }),
  quiz(6007, "Leaf Sheet", { kind: "onPaper", attempts: [{ ...attempt(30), evaluation_status: 3 }] }),
  quiz(6008, "One Page, Please", { questions: 2, attempts: [{ ...attempt(0), qn_eval_pending: 2 }] }),
  quiz(6009, "Winter Finals", { status: "expired", opens: -60, closes: -30 }),
  quiz(6010, "Bread Basics", { kind: "practice" }),
];

const long = { minutes: 90, questions: 100, marks: 400 };

const series = (firstId: number, titles: [string, Partial<Quiz>?][]) =>
  titles.map(([title, known], index) => quiz(firstId + index, title, { ...long, ...known }));

const biology = series(6101, [
  ["Cells 1", { attempts: [attempt(240, 400), attempt(310, 400)] }],
  ["Cells 2", { attempts: [running] }],
  ["Plants 1", { attempts: [paused] }],
  ["Plants 2", { attempts: [tooLate] }],
  ["Plants 3", { attempts: [{ ...attempt(0, 400), qn_eval_pending: 4 }] }],
  ["Plants 4", { attempts: [{ ...attempt(200, 400), evaluation_status: 3 }] }],
  ["Animals 1", { attempts: [attempt(180, 400)], closes: -1, resultAfter: 1 }],
  ["Animals 2", { status: "scheduled", opens: 3 }],
  ["Animals 3", { status: "comingSoon" }],
  ["Animals 4", { status: "expired", opens: -40, closes: -10 }],
  ["Animals 5", { marks: 0, attempts: [attempt(0, 0)] }],
  ["Animals 6"],
]);

const chemistry = series(6201, [["Atoms"], ["Bonds"], ["Acids"], ["Metals"], ["Awkward Mixtures"]]);

/** Tests that belong to the course with id 1003. */
const inBiology = [
  quiz(6301, "Roots & Shoots 50%", { opens: -20, attempts: [attempt(20)] }),
  quiz(6302, "Certificate: Looking", { marks: 45, attempts: [attempt(45, 45)] }),
  quiz(6303, "Certificate: Naming", { marks: 45, attempts: [almost] }),
  quiz(6304, "Certificate: Drawing", { marks: 45, attempts: [attempt(0, 45)] }),
  quiz(6305, "Certificate: Telling", { marks: 45 }),
];
const inBotany = [quiz(6312, "One Night, Five Questions", { questions: 5, marks: 10 })];

export function courseOf(one: Quiz): number | null {
  if (inBiology.includes(one)) return 1003;
  return inBotany.includes(one) ? 1010 : null;
}

export const quizzes = [...single, ...biology, ...chemistry, ...inBiology, ...inBotany];

const day = 24 * 3_600_000;
const timeOf = (startedAt: number, days?: number) =>
  days === undefined ? null : new Date(startedAt + days * day).toISOString();

export const createTestRecords = () => ({
  /** Changed start times of tests, by test id. */
  begins: new Map<number, number>(),
  /**
   * Results of submitted tests, by "learner/test/submission". If the app sends the same submission again, it
   * gets the same result, and no new attempt is counted.
   */
  sheets: new Map<string, object>(),
});

type Known = Pick<School, "startedAt" | "tests">;

function beginOf({ id, opens }: Quiz, { startedAt, tests }: Known): string | null {
  const moved = tests.begins.get(id);
  return moved ? new Date(moved).toISOString() : timeOf(startedAt, opens);
}

/**
 * Returns the status, start time and end time of a test that is sold separately. Product lists contain these fields. A
 * published test with a start and an end time has the status "scheduled".
 */
export function scheduleOf(product: number, school: Known) {
  const found = single.find(({ id }) => id === product + 4000);
  if (!found) return {};
  const { status, opens, closes } = found;
  const hasWindow = status === "published" && opens !== undefined && closes !== undefined;
  return {
    status: state[hasWindow ? "scheduled" : status],
    start_time: beginOf(found, school),
    end_time: timeOf(school.startedAt, closes),
  };
}

/** A test as it appears in a product, with the learner's own attempts. */
export function quizAnswer(one: Quiz, school: Known, attempts: Attempt[]) {
  const at = (days?: number) => timeOf(school.startedAt, days);
  return {
    id: one.id,
    resource_quiz_id: null,
    title: one.title,
    duration: one.minutes,
    start_time: beginOf(one, school),
    end_time: at(one.closes),
    result_time: at(one.resultAfter),
    marks: one.marks,
    max_retakes: one.retakes,
    qcount: one.questions,
    level: 2,
    status: state[one.status],
    test_type: kind[one.kind],
    quiz_config: JSON.stringify({ is_percentile_enabled: one.id === 6001 }),
    user_quiz_data: attempts,
    avg_speed_first_attempt: 0,
    avg_speed_latest_attempt: 0,
  };
}
