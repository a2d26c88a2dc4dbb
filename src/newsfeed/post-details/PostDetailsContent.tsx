import { type ComponentType, useState } from "react";
import { type PostPage, postKind } from "@/ui-mobile/lesson-icons";
import { usePlainState } from "@/ui-mobile/templates";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import { PostDetailsActionBar } from "./actions/PostDetailsActionBar";
import { ResourceDetailsActionBar } from "./actions/ResourceDetailsActionBar";
import { Article, PostDetailsBody, Summary } from "./PostDetailsBody";
import { QuestionActionBar } from "./question/QuestionActionBar";
import { QuestionAnswer } from "./question/QuestionAnswer";
import { DailyQuizDetail } from "./quiz/DailyQuizDetail";

export type PostScreen = Pick<FeedsProps, "data" | "callbacks">;

/** A question post. Its explanation becomes available once the learner has answered. */
function QuestionPost({ data, callbacks }: PostScreen) {
  const [isAnswered, setAnswered] = useState(false);
  return (
    <>
      <QuestionAnswer data={data} callbacks={callbacks} onAnswer={() => setAnswered(true)} />
      <QuestionActionBar data={data} callbacks={callbacks} isAnswered={isAnswered} />
    </>
  );
}

/** Creates a page that shows the post's picture, title and author, then `Content`, and an action bar at the bottom. */
const pageOf =
  (Content: ComponentType<PostScreen>, Bar: ComponentType<PostScreen> = PostDetailsActionBar) =>
  (screen: PostScreen) => (
    <>
      <PostDetailsBody {...screen}>
        <Content {...screen} />
      </PostDetailsBody>
      <Bar {...screen} />
    </>
  );

const summary = pageOf(Summary);

const pages: Record<PostPage, ComponentType<PostScreen>> = {
  summary,
  article: pageOf(Article),
  quiz: pageOf(DailyQuizDetail),
  document: pageOf(Summary, ResourceDetailsActionBar),
  question: QuestionPost,
  // Posts of these types normally open their product or lesson. The post itself is only shown if the product or lesson
  // is missing.
  promotedProduct: summary,
  courseSections: summary,
  lesson: summary,
};

export function PostContent(screen: PostScreen) {
  const { currentFeedDetailedData: post, currentFeedsPostContentType: kind } = screen.data.feedsBundleData;
  if (!post) return null;
  const Page = pages[postKind(kind).page];
  return <Page key={post.id} {...screen} />;
}

export const PostDetailsContent = () => (
  <PostContent {...usePlainState(({ data, callbacks }: FeedsProps) => ({ data, callbacks }))} />
);
