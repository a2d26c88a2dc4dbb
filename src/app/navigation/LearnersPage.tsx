import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigatorScreens } from "@/core/constants";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { isSignInScreen, resetNavigationState } from "@/navigation";
import { PageOwner, SignedInSince } from "@/ui-mobile/calls";

const { APP_REFRESH_SCREEN, DEEPLINK_PUSH } = navigatorScreens;

/** Whether a page stays open when somebody signs in or out. */
export const isNobodysPage = (routeName: string): boolean =>
  isSignInScreen(routeName) || routeName === APP_REFRESH_SCREEN || routeName === DEEPLINK_PUSH;

const learnerIn = (app: AppStore) => (app.selectSharedIsUserLoggedIn() ? app.selectSharedUserId() : 0);

/**
 * Ties a page and its form state to the learner who opened it. A page that was opened without a session belongs to the
 * first learner who signs in while the page is open.
 * When a session ends, the page is hidden below the sign-in screens. If the same learner signs in again, their input
 * is still there. For any other learner the navigation is reset.
 */
export function LearnersPage({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const app = useAppStore();
  const { signedInSince } = useStore(
    "selectSharedIsUserLoggedIn",
    "selectSharedUserId",
    "selectSignedInSince",
  );
  const learner = learnerIn(app);
  const [owner, setOwner] = useState(learner);
  if (!owner && learner) setOwner(learner);
  const isOwnerHere = useCallback(() => !owner || owner === learnerIn(app), [app, owner]);
  const isLeft = owner !== 0 && owner !== learner;
  useEffect(() => {
    if (!isLeft) return;
    const leave = () => resetNavigationState({ isUserLoggedIn: learner !== 0 });
    if (navigation.isFocused()) leave();
    return navigation.addListener("focus", leave);
  }, [isLeft, learner, navigation]);
  return (
    <View style={isLeft ? styles.left : styles.page}>
      <SignedInSince value={signedInSince}>
        <PageOwner value={isOwnerHere}>{children}</PageOwner>
      </SignedInSince>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, left: { display: "none" } });
