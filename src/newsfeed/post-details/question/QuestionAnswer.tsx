/*
 * Shows a question post as a scrolling page with a heading, a bookmark button and a web view for
 * the question itself. When the learner answers in the web view, its callback first informs the
 * parent through onAnswer and then submits the chosen index for the post.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { MathJaxComponent, writtenStyle } from "@/ui-mobile/html-view";
import { PostBookmark } from "@/ui-mobile/post-cards";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import type { PostScreen } from "../PostDetailsContent";
import { readPoll, renderQuestionWebview } from "./questionPage";

interface QuestionAnswerProps extends PostScreen {
  onAnswer: () => void;
}

/**
 * Renders the question in a web view. The HTML is created only once, because the web view reloads when its HTML
 * changes, and the learner's answer would disappear.
 */
function QuestionPage({ data, callbacks, onAnswer }: QuestionAnswerProps) {
  const colors = useKittenTheme();
  const isDark = Boolean(useTavoroCtx().isDarkMode);
  const { currentFeedQuestionContent: question, currentFeedDetailedData: post } = data.feedsBundleData;
  // The initialiser runs on the first render only, so later changes of the votes, the colours or
  // dark mode don't reach this page. Another question does get new HTML, because QuestionAnswer
  // uses question.id as the key and so mounts a new component.
  const [page] = useState(() =>
    renderQuestionWebview(
      question ?? {},
      readPoll(post?.publishedContent),
      { correct: colors["color-success-500"], wrong: colors["color-danger-500"] },
      isDark,
    ),
  );
  return (
    <MathJaxComponent
      isMathJax
      scrollEnabled={false}
      bgColor="background-basic-color-4"
      containerData={page.allHtml}
      containerCss={page.allCss + writtenStyle}
      containerScript={page.allScript}
      onUserAnsweringQuestion={(answer) => {
        // An answer without an index still counts as answered, but no vote is submitted. The check
        // is against undefined, so index 0 is a valid choice.
        const { index } = answer as { index?: number };
        onAnswer();
        if (index !== undefined) void callbacks.onSubmitNewsfeedQuestionAnswer(post?.id ?? 0, index);
      }}
    />
  );
}

export function QuestionAnswer(props: QuestionAnswerProps) {
  const { t } = useTranslation("common");
  const feeds = props.data.feedsBundleData;
  const { currentFeedQuestionContent: question, currentFeedDetailedData: post } = feeds;
  // Waits for both the question and the post. QuestionPage keeps the HTML of its first render, so
  // mounting it earlier would fix a page without the question or the votes.
  if (!question || !post) return <View style={styles.page} />;
  return (
    <PageScroll style={styles.page}>
      <View style={styles.heading}>
        <Text category="h6" role="heading">
          {t("question")}
        </Text>
        <PostBookmark
          isBookmarked={Boolean(feeds.feedsBookMarkedPosts[post.id])}
          onHandleBookmark={() => props.callbacks.updateBookmark(post.id)}
        />
      </View>
      <QuestionPage key={question.id} {...props} />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingTop: 20,
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
});
