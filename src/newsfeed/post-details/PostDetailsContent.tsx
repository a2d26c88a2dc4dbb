import { useState } from "react";
import { PostContentTypes } from "@/core/enums";
import { usePlainState } from "@/ui-mobile/templates";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import { PostDetailsActionBar } from "./actions/PostDetailsActionBar";
import { PostDetailsBody } from "./PostDetailsBody";
import { QuestionActionBar } from "./question/QuestionActionBar";
import { QuestionAnswer } from "./question/QuestionAnswer";

export type PostScreen = Pick<FeedsProps, "data" | "callbacks">;

/** Current state of the surrounding page. */
export const useOpenPost = () =>
  usePlainState(({ data, callbacks }: FeedsProps): PostScreen => ({ data, callbacks }));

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

/** Shows the post according to its content type, with its action bar. */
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

/** Same as `PostContent`, but re-renders with every change of the surrounding page. */
export const PostDetailsContent = () => <PostContent {...useOpenPost()} />;
