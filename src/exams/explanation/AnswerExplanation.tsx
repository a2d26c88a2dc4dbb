import type { ReactNode } from "react";
import { fetchStatus } from "@/core/constants";
import { useWayOut } from "@/player";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import type { AnswerExplanationProps } from "./models";
import { PlayedExplanation } from "./PlayedExplanation";
import { WrittenExplanation } from "./WrittenExplanation";

const centred = { flexGrow: 1, justifyContent: "center" } as const;

/** A page without a player. It needs its own way back, which a player would bring along. */
function PlainPage({ onGoBack, children }: { onGoBack: () => void; children: ReactNode }) {
  useWayOut(onGoBack);
  return children;
}

function withoutSlides({ data, callbacks }: AnswerExplanationProps): ReactNode {
  const detail = data.currentQuestionExplanationDetail;
  if (detail?.fetchStatus === fetchStatus.FAILED)
    return (
      <ErrorComponent
        style={centred}
        errorBody={detail.error.errorMessage}
        refresh={callbacks.onReFetchExplanationData}
      />
    );
  if (detail?.fetchStatus !== fetchStatus.SUCCESS)
    return <Loading size="medium" status="primary" useThemeBackground />;
  if (!detail.contentSignedUrl || !detail.answerExplanation) return <ErrorComponent style={centred} />;
  return <WrittenExplanation text={detail.answerExplanation} onGoBack={callbacks.onGoBackCalled} />;
}

/** How the answer to one question of a test comes about. */
export function AnswerExplanation(props: AnswerExplanationProps) {
  const detail = props.data.currentQuestionExplanationDetail;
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
