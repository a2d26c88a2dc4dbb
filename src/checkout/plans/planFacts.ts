import type { SubscriptionPlanDetails } from "../models/subscriptions";

/** The master plan, which includes all tiers, or a single tier. Empty if there is no plan. */
export type Plan = Partial<SubscriptionPlanDetails>;

export const countsOf = ({ courses, mockTests, testSeries }: Plan) => ({
  courseCount: courses?.length ?? 0,
  testCount: mockTests?.length ?? 0,
  testSeriesCount: testSeries?.length ?? 0,
});

/** Whether the plan lacks the course that the learner viewed before opening the plans. */
export const lacksCourse = ({ courses, mockTests, testSeries }: Plan, courseId: number): boolean =>
  courseId !== 0 && ![courses, mockTests, testSeries].some((ids) => ids?.includes(courseId));
