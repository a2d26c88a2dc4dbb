import { MockTestStatus, QuizTypes } from "@/core/enums";
import { timeAtSchool, toDate } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useRedrawAt } from "../layout/useRedrawAt";
import type { ProductViewProps } from "../page/model";

/** The test of a product that consists of a single test, and whether the test can be taken now. */
export function useTest({ data, helper }: ProductViewProps) {
  const { t } = useTranslation("product");
  const course = data.courseData.courseDetails;
  const id = course?.mockTests.mockTestIds[0] ?? 0;
  const test = course?.mockTests.mockTestDetails[id];
  const { scheduleStartDate: start, scheduleEndDate: end, mockTestStatus } = test ?? {};
  useRedrawAt([start, end, test?.resultScheduleTime]);
  const { status, testStatus } = helper.findTestStatus(start, end, mockTestStatus);
  const hasBegun = start && toDate(start).getTime() < timeAtSchool();
  return {
    id,
    test,
    statusText: test?.mockTestType === QuizTypes.OFFLINE_QUIZ ? t("offlineQuiz") : status,
    isLive: testStatus === MockTestStatus.PUBLISHED,
    isExpired: testStatus === MockTestStatus.EXPIRED,
    /** When the test starts. Undefined once the test can be taken. */
    startsAt: testStatus === MockTestStatus.SCHEDULED ? start : undefined,
    /** When the test closes. Undefined if the test isn't open, or never closes. */
    closesAt: hasBegun && end && toDate(end).getTime() > timeAtSchool() ? end : undefined,
  };
}

export type TestNow = ReturnType<typeof useTest>;
