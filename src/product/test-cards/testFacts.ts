import { TestSeriesHandlerStatus } from "@/core/enums";
import { capitaliseText, formatDate } from "@/core/utils";
import type { Translate } from "@/i18n";
import type { StatusInput } from "@/ui-mobile/text";
import { bulletCharacter } from "@/ui-mobile/theme";
import type { SeriesLesson, SeriesTest, TestOffer } from "./models";

export interface Fact {
  text: string;
  status?: StatusInput;
}

const { COMING_SOON, CLOSED, SCHEDULED } = TestSeriesHandlerStatus;

const when = (time: SeriesTest["scheduleEndDate"]) =>
  time ? `on ${formatDate(time, "MMM Do YY")} at ${formatDate(time, "hh:mm a")}` : "";

function plainFacts(test: SeriesTest): string {
  const facts = [`${test.totalQuestions} Questions`, `${Math.trunc(test.totalMarks || 0)} Marks`];
  if (test.mockTestDuration) facts.push(`${test.mockTestDuration} Minutes`);
  return facts.join(` ${bulletCharacter} `);
}

/**
 * Returns the text below a test's title: a state such as "Closed" or "Completed", or else the number of
 * questions, marks and minutes.
 */
export function testFacts(
  test: SeriesTest | undefined,
  offer: TestOffer,
  lesson: SeriesLesson,
  t: Translate<"product">,
): Fact[] {
  if (!test) return [];
  const status = offer.testSeriesHandlerStatus;
  if (status === COMING_SOON) return [{ text: t("common:comingSoon"), status: "accent" }];
  if (status === CLOSED)
    return [{ text: t("common:closed"), status: "error" }, { text: when(test.scheduleEndDate) }];
  if (status === SCHEDULED)
    return [{ text: t("common:scheduled"), status: "accent" }, { text: when(test.scheduleStartDate) }];
  if (offer.isTestCompleted) return [{ text: t("common:completed") }];
  if (!test.totalQuestions) return [{ text: t("noQuestionsAvailable") }];
  const free: Fact[] = lesson.isTrialLesson ? [{ text: capitaliseText(t("free")), status: "success" }] : [];
  return [{ text: plainFacts(test) }, ...free];
}

/**
 * Returns the text that tells why a lesson of a series isn't available. Undefined if the lesson's test is available.
 */
export function reasonMissing(
  lesson: SeriesLesson,
  testIds: readonly number[],
  isBought: boolean,
  t: Translate<"product">,
): string | undefined {
  const { dripData, mockTestId } = lesson;
  if (dripData && !dripData.isReleased) {
    // The school's server doesn't always provide a date.
    const count = isBought && formatDate(dripData.lessonReleaseDateInMiliSeconds, "MMM D, YYYY h:mm A");
    return count ? t("common:scheduledOn", { count } as never) : t("common:scheduled");
  }
  return mockTestId && testIds.includes(mockTestId) ? undefined : t("common:unavailable");
}
