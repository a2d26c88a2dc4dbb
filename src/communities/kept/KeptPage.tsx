/*
 * Gives the bookmark and like pages a common frame with a title bar and a back button. The
 * children are mounted only when the learner is signed in, so their hooks do not run for visitors,
 * who see the sign-in prompt instead.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useStore } from "@/core/store";
import { Layout } from "@/ui-mobile/layout";
import { SignInFirst } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { communityNavigation } from "../parts/communityNavigation";

/** Page with the learner's bookmarked or liked posts. Asks visitors to sign in first. */
export function KeptPage({ title, children }: { title: string; children: ReactNode }) {
  const { sharedIsUserLoggedIn: isSignedIn } = useStore("selectSharedIsUserLoggedIn");
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={title} navigationAction={communityNavigation.navigateBack} />
      {isSignedIn ? children : <SignInFirst onPress={communityNavigation.navigateToSignIn} />}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
