import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigatorScreens } from "@/core/constants";
import { useStore } from "@/core/store";
import { isSignInScreen, resetNavigationState } from "@/navigation";
import { SignedInSince } from "@/ui-mobile/calls";

const { APP_REFRESH_SCREEN, DEEPLINK_PUSH } = navigatorScreens;

/** Whether a page stays open when somebody signs in or out. */
export const isNobodysPage = (routeName: string): boolean =>
  isSignInScreen(routeName) || routeName === APP_REFRESH_SCREEN || routeName === DEEPLINK_PUSH;

/**
 * A page belongs to the learner for whom it was opened, with all that its fields hold; a visitor's goes on with whoever
 * signs in there. When a session has ended it waits, out of sight, below the screens for signing in, and the same
 * learner finds what they typed. Anybody else who comes upon it begins where the app starts.
 */
export function LearnersPage({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { sharedIsUserLoggedIn, sharedUserId, signedInSince } = useStore(
    "selectSharedIsUserLoggedIn",
    "selectSharedUserId",
    "selectSignedInSince",
  );
  const learner = sharedIsUserLoggedIn ? sharedUserId : 0;
  const [owner, setOwner] = useState(learner);
  if (!owner && learner) setOwner(learner);
  const isLeft = owner !== 0 && owner !== learner;
  useEffect(() => {
    if (!isLeft) return;
    const leave = () => resetNavigationState({ isUserLoggedIn: learner !== 0 });
    if (navigation.isFocused()) leave();
    return navigation.addListener("focus", leave);
  }, [isLeft, learner, navigation]);
  return (
    <View style={isLeft ? styles.left : styles.page}>
      <SignedInSince value={signedInSince}>{children}</SignedInSince>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, left: { display: "none" } });
