/*
 * Shows the answer explanation of the question in the current newsfeed post, using the post that
 * `Newsfeed` has already put into `data`. Until the learner is signed in and that post has been
 * fetched, a page frame with a spinner or an error takes its place.
 */
import { useMemo } from "react";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { AnswerExplanation } from "@/exams";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { useSignInFirst } from "../parts/useSignInFirst";
import { explanationOf } from "./explanationOf";

export function NewsfeedAnswerExplanation({ data, callbacks }: NewsfeedProps) {
  const { newsfeedPost: post, sharedIsUserLoggedIn: isSignedIn } = data.newsfeedData;
  // Hooks have to run before the early return below, so `explanationOf` is also called while the
  // post is still null.
  const explanation = useMemo(() => explanationOf(post), [post]);
  const { feeds, onErrorRefresh } = callbacks;
  useSignInFirst(!isSignedIn);
  const { newsfeedPostFetchStatus: status, newsfeedPostError: error } = data;
  // Being signed out outranks a failed fetch, so a signed-out learner sees the spinner and no
  // error.
  if (!isSignedIn || status !== fetchStatus.SUCCESS)
    return (
      <PageFrame onBack={feeds.goBack}>
        {isSignedIn && status === fetchStatus.FAILED ? (
          <ErrorComponent
            errorBody={error?.errorMessage}
            refresh={retryOf(error) ?? (() => onErrorRefresh())}
          />
        ) : (
          <Loading size="medium" status="primary" />
        )}
      </PageFrame>
    );
  return (
    <AnswerExplanation
      data={explanation}
      callbacks={{ onGoBackCalled: feeds.goBack, onReFetchExplanationData: () => onErrorRefresh() }}
    />
  );
}
