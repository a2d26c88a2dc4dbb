import type { Product } from "../catalog/data";
import type { School } from "../school";
import { syllabusOf } from "./syllabus";

const hour = 3_600_000;
const day = 24 * hour;

/** How the addresses of a course's files are built. */
export type Scheme = "v5" | "v6" | "legacy";

const schemes: Record<number, Scheme> = { 1005: "v6", 1007: "legacy", 1010: "v6" };
export const schemeOf = (product: number): Scheme => schemes[product] ?? "v5";

/** Only such courses can be downloaded or have an allowance of play time. */
const encryptedCourses = [1007, 1010];
export const keyOf = ({ id }: Product) => (encryptedCourses.includes(id) ? `key-of-${id}` : "");

/**
 * The day on which each lesson opens, the tenth being two minutes after the school's start. Of the series on biology
 * only the last test is still to come.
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

/** Lessons that open one after the other, with those that this learner has reached. */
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
/** Seconds of Kitchen Chemistry that have been played, by learner. */
const played: Record<number, number> = { 101: allowance - 310, 113: allowance };

const playTime = ({ id }: Product, learner = 0) =>
  id === 1007
    ? {
        total_allocated_time: allowance,
        paid_av_playtime: played[learner] ?? 0,
        course_allocated_playtime: allowance,
      }
    : { total_allocated_time: 0, paid_av_playtime: 0, course_allocated_playtime: 0 };

/** Lessons that open for everybody at one moment. */
const events = (product: Product, startedAt: number) =>
  syllabusOf(product).lessons.flatMap(({ id, opensAfter }) =>
    opensAfter === undefined
      ? []
      : [{ magnet_id: id, occurs_at: new Date(startedAt + opensAfter * hour).toISOString() }],
  );

/** When and how long a learner may study, beyond having access. */
export const paceOf = (school: School, product: Product, learner?: number) => ({
  ...dripping(product, school.startedAt),
  ...sequence(school, product, learner),
  ...playTime(product, learner),
  marketing_event_batch: events(product, school.startedAt),
});
