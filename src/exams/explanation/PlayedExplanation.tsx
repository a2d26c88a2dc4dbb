/*
 * Lays out an explanation that has slides, with the embedded player as the film of a stage and the
 * text, if there is any, as the stage's content. The general player settings come from the shared
 * host configuration, and the question, test and slides come from the props.
 */
import { StyleSheet } from "react-native";
import { CourseType } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { useWindowSize } from "@/platform/device";
import { EmbeddedPlayer, Stage } from "@/player";
import { Layout } from "@/ui-mobile/layout";
import { hostPlayer } from "../hosting";
import { DescriptiveAnswerExplanation } from "./DescriptiveAnswerExplanation";
import type { AnswerExplanationDetails } from "./details";
import type { AnswerExplanationProps } from "./models";

/**
 * The caller passes the detail separately after checking it, so it can't be null here, unlike the
 * one in the data.
 */
interface PlayedExplanationProps extends AnswerExplanationProps {
  detail: AnswerExplanationDetails;
}

/** Shows the slides and the text that explain a test answer. */
export function PlayedExplanation({ detail, data, callbacks }: PlayedExplanationProps) {
  const { t } = useTranslation("testPlayer");
  const window = useWindowSize();
  // The lesson id is 0 if the test isn't part of a lesson. The product type below is then TEST,
  // and with an id such as 45 it is TEST_SERIES.
  const { answerExplanation: text, testPlayerLessonId } = detail;
  // The stage receives this function, not a finished element, and the current window size as its
  // room.
  const drawSlides = () => (
    <EmbeddedPlayer
      {...hostPlayer()}
      isMockTest
      shouldSendTAVOWatchTimeAnalytics
      title={t("AnswerExplanation")}
      sourceQuestionId={data.explanationCurrentQuestionId}
      sourceLessonId={testPlayerLessonId}
      sourceProductType={testPlayerLessonId ? CourseType.TEST_SERIES : CourseType.TEST}
      LessonSlideData={detail.answerExplanationSlideData}
      contentSignedUrl={detail.contentSignedUrl}
      mocktestId={data.explanationParentProductId}
      isFreeProduct={data.explanationIsFreeProduct}
      navigateBack={callbacks.onGoBackCalled}
    />
  );
  return (
    <Layout level="4" style={styles.fill}>
      <Stage room={window} film={drawSlides}>
        {text ? <DescriptiveAnswerExplanation text={text} /> : null}
      </Stage>
    </Layout>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
