/*
 * Adds a button for the explanation of the answer to the bar of a question post. The button
 * appears only if hasExplanation finds slides or a text, and it stays disabled until the parent
 * sets isAnswered.
 */
import { useTranslation } from "@/i18n";
import { Button } from "@/ui-mobile/text";
import { PostBar } from "../actions/PostBar";
import type { PostScreen } from "../PostDetailsContent";
import { hasExplanation } from "./questionPage";

interface QuestionActionBarProps extends PostScreen {
  isAnswered: boolean;
}

export function QuestionActionBar({ isAnswered, ...screen }: QuestionActionBarProps) {
  const { t } = useTranslation("newsfeed");
  const { currentFeedQuestionContent: question, currentFeedDetailedData: post } = screen.data.feedsBundleData;
  return (
    <PostBar {...screen}>
      {hasExplanation(question) && (
        <Button
          size="small"
          disabled={!isAnswered}
          onPress={() => screen.callbacks.navigateToAnswerExplanation(post?.slugTitle ?? "")}
        >
          {t("viewExplanation").toUpperCase()}
        </Button>
      )}
    </PostBar>
  );
}
