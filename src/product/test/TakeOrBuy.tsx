/*
 * Offers the learner's next step with a test: take it, continue it, look at results or buy it.
 * `Attempts` hands the earlier attempts to `ResultOverview`, and `TakeOrBuy` adds a button or the
 * purchase options. Both take the test from the same `TestNow`, and they are meant to be shown
 * together, because `TakeOrBuy` draws nothing for a held test that has attempts to show.
 */
import { TestSubmittedStatus } from "@/core/enums";
import { RESULT_TYPE } from "@/core/quiz";
import { useTranslation } from "@/i18n";
import { useAvailableWidth } from "@/ui-mobile/column";
import { Button } from "@/ui-mobile/text";
import { isFullyHeld } from "../layout/holding";
import { Purchase } from "../layout/Purchase";
import type { ProductViewProps } from "../page/model";
import { shownAttempts } from "../test-cards/attempts";
import { ResultOverview } from "../test-cards/ResultOverview";
import type { TestNow } from "./useTest";

interface TakeOrBuyProps {
  view: ProductViewProps;
  now: TestNow;
  /**
   * Both viewport callbacks reach only `Purchase`; the button that starts the test doesn't use
   * them.
   */
  onViewportEnter?: () => void;
  onViewportLeave?: () => void;
}

export function Attempts({ view, now }: Pick<TakeOrBuyProps, "view" | "now">) {
  const { testCallbacks } = view.callbacks;
  const { FIRST, LATEST } = RESULT_TYPE;
  return (
    <ResultOverview
      quizData={now.test}
      isLive={now.isLive}
      isHeld={isFullyHeld(view.data.courseAccessData)}
      width={useAvailableWidth() - 32}
      getDateTime={view.helper.getDateTime}
      onTake={testCallbacks.onTakeQuizClickHandle}
      onSeeResult={(isFirst) => testCallbacks.onHandleSeeResult(now.id, isFirst ? FIRST : LATEST)}
    />
  );
}

/**
 * A button that starts the test, unless the cards of earlier attempts already have such a button. Learners who
 * don't have the test see its price and plans instead.
 */
export function TakeOrBuy({ view, now, ...inSight }: TakeOrBuyProps) {
  const { t } = useTranslation("product");
  const { test, isLive } = now;
  if (!isFullyHeld(view.data.courseAccessData)) return <Purchase {...inSight} view={view} />;
  if (!test || shownAttempts(test).length) return null;
  const isBegun = test.latestSubmittedStatus !== TestSubmittedStatus.NOT_ATTEMPTED;
  // A maximum of 0 means no limit. With a maximum of 2, a count of 2 disables the button, but a
  // begun attempt can still be continued even if it is already counted.
  const isOver = !isBegun && test.maxRetakesAllowed > 0 && test.currentRetakeCount >= test.maxRetakesAllowed;
  return (
    <Button
      text={t(isBegun ? "continueQuiz" : "takeQuiz")}
      disabled={!isLive || isOver}
      onPress={view.callbacks.testCallbacks.onTakeQuizClickHandle}
    />
  );
}
