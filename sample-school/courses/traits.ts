import type { Product } from "../catalog/data";
import type { School } from "../school";
import { syllabusOf } from "./syllabus";

const hour = 3_600_000;
const day = 24 * hour;

/** The URL layouts of a course's files. Older courses keep their older layout. */
export type Scheme = "v5" | "v6" | "legacy";

const schemes: Record<number, Scheme> = { 1005: "v6", 1007: "legacy", 1010: "v6" };
export const schemeOf = (product: number): Scheme => schemes[product] ?? "v5";

/** Courses with encrypted files. Only such courses can be downloaded or have a limit on play time. */
const encryptedCourses = [1007, 1010];
export const keyOf = ({ id }: Product) => (encryptedCourses.includes(id) ? `key-of-${id}` : "");

/**
 * The day on which each lesson opens, counted from the product's start date. Day 10 begins two minutes after
 * the server's start, so a lesson unlocks while the app is being tried out.
 */
const openingDays: Record<number, Record<number, number>> = {
  1004: { 1004001: 0, 1004002: 0, 1004003: 1, 1004005: 3, 1004006: 10, 1004007: 17 },
  3001: Object.fromEntries(Array.from({ length: 12 }, (_, test) => [3_001_001 + test, test < 11 ? 0 : 24])),
};

function dripping({ id }: Product, startedAt: number) {
  const days = openingDays[id];
  if (!days) return {};
  const begins = new Date(startedAt - 10 * day + 2 * 60_000).toISOString();
  return {
    drip_data: { dripping_data: JSON.stringify(days), start_time: begins },
    dripping_start_date: begins,
  };
}

/** For courses whose lessons open one after another: the lessons that this learner has unlocked. */
function sequence(school: School, { id }: Product, learner?: number) {
  if (id !== 1005) return { sequential_learning_enabled: false };
  const open = school.courses.unlocked.get(`${learner}/${id}`) ?? [id * 1000 + 1];
  return {
    sequential_learning_enabled: true,
    learning_path_type: "lesson",
    unlocked_content: open.map((content_id) => ({
      content_id,
      unlocks_at: new Date(school.startedAt - day).toISOString(),
    })),
  };
}

const allowance = 3600;
/** Seconds that each learner has already played in course 1007, the only one with limited play time. */
const played: Record<number, number> = { 101: allowance - 310, 113: allowance };

const playTime = ({ id }: Product, learner = 0) =>
  id === 1007
    ? {
        total_allocated_time: allowance,
        paid_av_playtime: played[learner] ?? 0,
        course_allocated_playtime: allowance,
      }
    : { total_allocated_time: 0, paid_av_playtime: 0, course_allocated_playtime: 0 };

/** Lessons that open at a fixed time for everybody. */
const events = (product: Product, startedAt: number) =>
  syllabusOf(product).lessons.flatMap(({ id, opensAfter }) =>
    opensAfter === undefined
      ? []
      : [{ magnet_id: id, occurs_at: new Date(startedAt + opensAfter * hour).toISOString() }],
  );

/** When lessons open, and how long the learner may play them. */
export const paceOf = (school: School, product: Product, learner?: number) => ({
  ...dripping(product, school.startedAt),
  ...sequence(school, product, learner),
  ...playTime(product, learner),
  marketing_event_batch: events(product, school.startedAt),
});
