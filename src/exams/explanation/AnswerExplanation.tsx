/*
 * Chooses how an explanation appears, from its fetch status and content. With a signed URL and at
 * least one slide, the player view is used. Otherwise a plain page shows the text, an error or a
 * loading sign, and the error of a failed request offers to send it again.
 */
import type { ReactNode } from "react";
import { fetchStatus } from "@/core/constants";
import { useWayOut } from "@/player";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import type { AnswerExplanationProps } from "./models";
import { PlayedExplanation } from "./PlayedExplanation";
import { WrittenExplanation } from "./WrittenExplanation";

/** Handles the back key for explanations without slides. For explanations with slides, the player handles the key. */
function PlainPage({ onGoBack, children }: { onGoBack: () => void; children: ReactNode }) {
  // Hooks can't be called conditionally, so this one sits in its own component, which is mounted
  // only for explanations without slides.
  useWayOut(onGoBack);
  return children;
}

function withoutSlides({ data, callbacks }: AnswerExplanationProps): ReactNode {
  const detail = data.currentQuestionExplanationDetail;
  const hasEnded = detail?.fetchStatus === fetchStatus.SUCCESS;
  // The text comes from the navigation, but it is shown only after a success with a signed URL. A
  // success that lacks the URL or the text leads to the error without a message below.
  if (hasEnded && detail.contentSignedUrl && detail.answerExplanation)
    return <WrittenExplanation text={detail.answerExplanation} onGoBack={callbacks.onGoBackCalled} />;
  // A missing detail, IDLE and IN_PROGRESS count as neither failed nor ended, so they show the
  // loading sign.
  const hasFailed = detail?.fetchStatus === fetchStatus.FAILED;
  return (
    <PageFrame onBack={callbacks.onGoBackCalled}>
      {hasFailed && (
        <ErrorComponent errorBody={detail.error.errorMessage} refresh={callbacks.onReFetchExplanationData} />
      )}
      {hasEnded && <ErrorComponent />}
      {!hasFailed && !hasEnded && <Loading size="medium" status="primary" />}
    </PageFrame>
  );
}

/** Shows the explanation of a test question's answer, which consists of slides, text or both. */
export function AnswerExplanation(props: AnswerExplanationProps) {
  const detail = props.data.currentQuestionExplanationDetail;
  // An empty list of slides has length 0, which is falsy, so text alone goes to the plain page.
  const isPlayed =
    detail?.fetchStatus === fetchStatus.SUCCESS &&
    detail.contentSignedUrl &&
    detail.answerExplanationSlideData?.slideIds.length;
  return isPlayed ? (
    <PlayedExplanation {...props} detail={detail} />
  ) : (
    <PlainPage onGoBack={props.callbacks.onGoBackCalled}>{withoutSlides(props)}</PlainPage>
  );
}
