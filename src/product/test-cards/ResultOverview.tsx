import { Pager } from "@/ui-mobile/carousel";
import { type AttemptedTest, shownAttempts } from "./attempts";
import { type AttemptCallbacks, QuizAttemptCard } from "./QuizAttemptCard";

export interface ResultOverviewProps extends AttemptCallbacks {
  quizData?: AttemptedTest | null;
  isLive: boolean;
  isHeld: boolean;
  /** Width that is available for a card. */
  width: number;
}

/** The learner's attempts at a test. Renders nothing before the first attempt. */
export function ResultOverview({ quizData: test, width, ...card }: ResultOverviewProps) {
  const attempts = shownAttempts(test);
  if (!test || !attempts.length) return null;
  const cards = attempts.map((attempt) => (
    <QuizAttemptCard key={String(attempt.isFirst)} {...card} test={test} attempt={attempt} />
  ));
  return cards.length > 1 ? <Pager width={width}>{cards}</Pager> : cards[0];
}
