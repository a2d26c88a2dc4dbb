/*
 * Draws the card of one attempt at a post's quiz. While its evaluation is pending, the card holds
 * just that message. Otherwise a running attempt offers to continue, and any other shows its score
 * and offers the report and a retake. Continuing and retaking both go through takeQuiz, which
 * chooses between sign-in, the test player and the pages for getting the course.
 */
import { StyleSheet, View } from "react-native";
import { quizSubmissionStatus } from "@/core/quiz";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { FeedQuizDetails, UserQuizDetailedData } from "../../feeds/models";
import { takeQuiz } from "../actions/takeQuiz";
import type { PostScreen } from "../PostDetailsContent";
import { getAttemptMessage, getResultCardBodyText, getStatusMessage } from "./attemptTexts";

interface ResultCardProps extends PostScreen {
  quiz: FeedQuizDetails;
  attempt: UserQuizDetailedData;
  /**
   * Tells which attempt this is, not where the card stands in the pager. It decides the title and
   * the number of the report.
   */
  isFirst: boolean;
}

/**
 * Splits off the card's own props, so that screen is what takeQuiz expects. A later attempt opens
 * report 2 or higher: retakes of 0 or 1 give 2, and 3 gives 3, so its button can't open the report
 * of the first attempt. The report button is disabled unless the course is bought and the learner
 * enrolled, while the other button stays active, because takeQuiz handles learners without the
 * course.
 */
function Actions({ quiz, attempt, isFirst, ...screen }: ResultCardProps) {
  const { t } = useTranslation("product");
  const { currentFeedsPostContentDetail: content } = screen.data.feedsBundleData;
  const isRunning = attempt.status === quizSubmissionStatus.INPROGRESS_QUIZ;
  // Number of the attempt whose report the button opens. The first attempt has the number 1.
  const retake = isFirst ? 1 : Math.max(2, attempt.retakes);
  return (
    <View style={styles.actions}>
      {!isRunning && (
        <Button
          appearance="outline"
          style={styles.action}
          disabled={!(content?.isCourseBought && content.isCourseEnrolled)}
          onPress={() => screen.callbacks.navigateToTestReport(quiz.quizId, retake, quiz.title ?? "")}
        >
          {t("viewResult").toUpperCase()}
        </Button>
      )}
      <Button style={styles.action} onPress={() => takeQuiz(screen)}>
        {(isRunning ? t("newsfeed:continueTest") : t("retakeTest")).toUpperCase()}
      </Button>
    </View>
  );
}

export function ResultCard(props: ResultCardProps) {
  const { quiz, attempt, isFirst } = props;
  const { t } = useTranslation("newsfeed");
  const { theme } = useTheme();
  const borderColor = useKittenTheme()["border-basic-color-3"];
  // Both returns use this base style, so a pending card has the same border, margins and minimum
  // height as a full one.
  const frame = [styles.card, { borderColor, borderRadius: theme.radii.smallComponent as number }];
  // Checked before the status, so a pending evaluation hides the score and the buttons whatever
  // the status is.
  if (attempt.isEvaluationPending)
    return (
      <Layout level="1" style={[frame, styles.pending]}>
        <Text category="h6">{t("isEvaluationPending")}</Text>
      </Layout>
    );
  // Actions derives the same flag from the same status. The two conditions have to agree, or a
  // card could say that the attempt is in progress and still offer its report.
  const isRunning = attempt.status === quizSubmissionStatus.INPROGRESS_QUIZ;
  return (
    <Layout level="1" style={frame}>
      <View style={styles.heading}>
        <Text category="h6" role="heading">
          {getAttemptMessage(quiz, attempt.retakes, isFirst)}
        </Text>
        <Text category="p2" appearance="hint">
          {getStatusMessage(attempt.status)}
        </Text>
      </View>
      <Divider variant="full-bleed" />
      <Text category="h6" style={styles.score}>
        {isRunning ? t("inProgress") : getResultCardBodyText(quiz, attempt)}
      </Text>
      <Actions {...props} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginVertical: 8, minHeight: 68, borderWidth: 1 },
  pending: { alignItems: "center", justifyContent: "center" },
  heading: { padding: 12 },
  score: { textAlign: "center", paddingVertical: 12 },
  actions: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 12,
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
  action: { flexGrow: 1, flexBasis: 0 },
});
