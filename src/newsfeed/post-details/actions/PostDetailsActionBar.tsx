import { PostContentTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Button } from "@/ui-mobile/text";
import type { PostScreen } from "../PostDetailsContent";
import { PdfActionBar } from "./PdfActionBar";
import { PostBar } from "./PostBar";
import { takeQuiz } from "./takeQuiz";

/** What can be done about a post that is no question. */
export function PostDetailsActionBar(screen: PostScreen) {
  const { t } = useTranslation("newsfeed");
  const { currentFeedsPostContentType: kind, currentFeedQuizContent: quiz } = screen.data.feedsBundleData;
  if (kind === PostContentTypes.PDF) return <PdfActionBar {...screen} />;
  const isFresh = kind === PostContentTypes.QUIZ && quiz?.userQuizData.length === 0;
  return (
    <PostBar {...screen}>
      {isFresh && (
        <Button size="small" onPress={() => takeQuiz(screen)}>
          {t("takeQuiz").toUpperCase()}
        </Button>
      )}
    </PostBar>
  );
}
