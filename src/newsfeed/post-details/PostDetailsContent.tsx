import { useState } from "react";
import { PostContentTypes } from "@/ui-mobile/enums";
import { usePlainState } from "@/ui-mobile/templates";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import { PostDetailsActionBar } from "./actions/PostDetailsActionBar";
import { PostDetailsBody } from "./PostDetailsBody";
import { QuestionActionBar } from "./question/QuestionActionBar";
import { QuestionAnswer } from "./question/QuestionAnswer";

export type PostScreen = Pick<FeedsProps, "data" | "callbacks">;

/** The newest state of the page around. */
export const useOpenPost = () =>
  usePlainState(({ data, callbacks }: FeedsProps): PostScreen => ({ data, callbacks }));

/** A question with its poll. What it explains can be read once it is answered. */
function QuestionPost({ data, callbacks }: PostScreen) {
  const [isAnswered, setAnswered] = useState(false);
  return (
    <>
      <QuestionAnswer data={data} callbacks={callbacks} onAnswer={() => setAnswered(true)} />
      <QuestionActionBar data={data} callbacks={callbacks} isAnswered={isAnswered} />
    </>
  );
}

/** The post in the form of its kind, with what can be done about it. */
export function PostContent(screen: PostScreen) {
  const { currentFeedDetailedData: post, currentFeedsPostContentType: kind } = screen.data.feedsBundleData;
  if (!post) return null;
  if (kind === PostContentTypes.QUESTION_TYPE) return <QuestionPost key={post.id} {...screen} />;
  return (
    <>
      <PostDetailsBody {...screen} />
      <PostDetailsActionBar key={post.id} {...screen} />
    </>
  );
}

/** The same, following every change of the page around. */
export const PostDetailsContent = () => <PostContent {...useOpenPost()} />;
