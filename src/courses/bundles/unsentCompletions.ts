import { cacheVersions } from "@/core/constants";
import { persist } from "@/core/storage";

/** Lessons that the school does not know to be completed, each with its course. */
type Unsent = Record<number, number>;

export const UNSENT = "unsentCompletions";
const version = cacheVersions.COURSE_COMPLETION_STATS_VERSION;
const NO_AGE_LIMIT = 0;

const read = () => persist.getValueSync<Unsent>(UNSENT, version, NO_AGE_LIMIT) ?? {};

/** What was finished while the school could not be told waits here, also for the app's next start. */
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

/** Marks that the school is being told of, by lesson. */
export const marksOnTheirWay = new Map<number, Promise<unknown>>();
