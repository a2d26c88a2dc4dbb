import { cacheVersions } from "@/core/constants";
import { persist } from "@/core/storage";

/** Course ids by lesson id, for completed lessons that the school's server doesn't know of yet. */
type Unsent = Record<number, number>;

export const UNSENT = "unsentCompletions";
const version = cacheVersions.COURSE_COMPLETION_STATS_VERSION;
const NO_AGE_LIMIT = 0;

const read = () => persist.getValueSync<Unsent>(UNSENT, version, NO_AGE_LIMIT) ?? {};

/**
 * Completed lessons that could not be reported to the school's server yet. They are stored, so that they can still be
 * reported after a restart of the app.
 */
export const unsentCompletions = {
  all: () => Object.entries(read()).map(([lessonId, courseId]) => ({ lessonId: Number(lessonId), courseId })),
  has: (lessonId: number) => lessonId in read(),
  keep: (lessonId: number, courseId: number) =>
    void persist.setValue(UNSENT, { ...read(), [lessonId]: courseId }, version),
  drop: (lessonId: number) => {
    const { [lessonId]: sent, ...others } = read();
    if (sent !== undefined) void persist.setValue(UNSENT, others, version);
  },
};

/** Pending completion requests by lesson id. */
export const marksOnTheirWay = new Map<number, Promise<unknown>>();
