import { useState } from "react";
import { useTranslation } from "@/i18n";
import { MockTestStatus, QuizTypes } from "@/ui-mobile/enums";
import type { ProductViewProps } from "../page/model";

/** The one test of a product that is a test, and whether it can be taken now. */
export function useTest({ data, helper }: ProductViewProps) {
  const { t } = useTranslation("product");
  // The countdown has ended: the phone's clock may still be a moment behind.
  const [isCountedDown, setCountedDown] = useState(false);
  const course = data.courseData.courseDetails;
  const id = course?.mockTests.mockTestIds[0] ?? 0;
  const test = course?.mockTests.mockTestDetails[id];
  const { scheduleStartDate: start, scheduleEndDate: end, mockTestStatus } = test ?? {};
  const found = helper.findTestStatus(start, end, mockTestStatus, isCountedDown);
  const now = Date.now();
  return {
    id,
    test,
    statusText: test?.mockTestType === QuizTypes.OFFLINE_QUIZ ? t("offlineQuiz") : found.status,
    isLive: found.testStatus === MockTestStatus.PUBLISHED,
    isExpired: found.testStatus === MockTestStatus.EXPIRED,
    /** Counts down to this time; nothing once it has come. */
    startsAt: found.testStatus === MockTestStatus.SCHEDULED && !isCountedDown ? start : undefined,
    onStart: () => setCountedDown(true),
    /** Set while the test is open and will close. */
    closesAt:
      start && end && new Date(start).getTime() < now && new Date(end).getTime() > now ? end : undefined,
  };
}

export type TestNow = ReturnType<typeof useTest>;
