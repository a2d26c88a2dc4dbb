/*
 * Defines named scenes that put the sample school into a particular state. Each `set` changes the
 * school it is given directly, either through `grant` or by writing a field.
 */
import { grant } from "../catalog/holds";
import type { Scene } from "../kernel/scenes";

const demoLearner = 101;

export const courseScenes: Scene[] = [
  {
    name: "broken-lessons",
    shows: "two lessons of Field Biology whose data cannot be read",
    set: (school) => {
      school.courses.isDamaged = true;
    },
  },
  {
    name: "fast-clock",
    shows: "the school's clock is 90 seconds ahead",
    // The offset is in milliseconds: 90,000 is 90 seconds.
    set: (school) => {
      school.clockAhead = 90_000;
    },
  },
  {
    name: "just-bought",
    shows: "Field Astronomy and Sky and Weather are the demo learner's from now on",
    set: (school) => {
      for (const product of [1002, 4002])
        grant(school, { learner: demoLearner, product, as: "purchased", endsAt: null });
    },
  },
  {
    name: "test-in-a-minute",
    shows: "Star Charts is the demo learner's, and begins a minute from now",
    // The start time is stored under the quiz's id, not the product's: `syllabusAnswer` pairs
    // product 2004 with quiz 2004 + 4000 = 6004.
    set: (school, now) => {
      grant(school, { learner: demoLearner, product: 2004, as: "purchased", endsAt: null });
      school.tests.begins.set(6004, now + 60_000);
    },
  },
];
