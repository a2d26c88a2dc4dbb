import { PostContentTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Button } from "@/ui-mobile/text";
import type { PostScreen } from "../PostDetailsContent";
import { PostBar } from "./PostBar";
import { takeQuiz } from "./takeQuiz";

/** Offers the quiz of a post until the learner has taken it. After that, the result cards offer a retake. */
export function PostDetailsActionBar(screen: PostScreen) {
  const { t } = useTranslation("newsfeed");
  const { currentFeedsPostContentType: kind, currentFeedQuizContent: quiz } = screen.data.feedsBundleData;
  const isNew = kind === PostContentTypes.QUIZ && quiz?.userQuizData.length === 0;
  return (
    <PostBar {...screen}>
      {isNew && (
        <Button size="small" onPress={() => takeQuiz(screen)}>
          {t("takeQuiz").toUpperCase()}
        </Button>
      )}
    </PostBar>
  );
}
