import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import { AnswerExplanation } from "@/tests";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { useSignInFirst } from "../parts/useSignInFirst";
import { explanationOf } from "./explanationOf";

/** Why the answer to a post's question is right. */
export function NewsfeedAnswerExplanation({ data, callbacks }: NewsfeedProps) {
  const { newsfeedPost: post, newsfeedError, sharedIsUserLoggedIn: isSignedIn } = data.newsfeedData;
  const explanation = useMemo(() => explanationOf(post), [post]);
  const { feeds, onErrorRefresh } = callbacks;
  useSignInFirst(!isSignedIn);
  if (isSignedIn && data.newsfeedPostFetchStatus === fetchStatus.FAILED)
    return (
      <Layout level="4" style={styles.page}>
        <ErrorComponent errorBody={newsfeedError?.errorMessage} refresh={() => onErrorRefresh()} />
      </Layout>
    );
  if (!isSignedIn || data.newsfeedPostFetchStatus !== fetchStatus.SUCCESS)
    return <Loading useThemeBackground size="medium" status="primary" />;
  return (
    <AnswerExplanation
      data={explanation}
      callbacks={{ onGoBackCalled: feeds.goBack, onReFetchExplanationData: () => onErrorRefresh() }}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
