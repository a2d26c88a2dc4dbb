import type { Ref } from "react";
import { Pressable, StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { SchoolMenu } from "@/ui-mobile/plans";
import { Text } from "@/ui-mobile/text";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { SubscriptionsView } from "../plans/useSubscriptions";

interface SubscriptionNavBarProps extends SubscriptionsView {
  title: string;
  /** Receives the page's scroll events, so that the bar can hide while scrolling. */
  ref?: Ref<TopNavBarHandle>;
}

/** Top bar that lets visitors sign in. Signed-in learners get a menu, for example to sign out. */
export function SubscriptionNavBar({ ref, title, data, callbacks }: SubscriptionNavBarProps) {
  const { t } = useTranslation("common");
  const { sharedIsUserLoggedIn, shouldShowSegmentSelection, customerConfig } = data;
  const { navigateToSegments, onSignOut } = callbacks;
  return (
    <TopNavBar
      ref={ref}
      title={title}
      navigationAction={callbacks.navigateBack}
      accessoryRight={
        sharedIsUserLoggedIn ? (
          <SchoolMenu {...{ shouldShowSegmentSelection, customerConfig, navigateToSegments, onSignOut }} />
        ) : (
          <Pressable role="button" hitSlop={12} style={styles.signIn} onPress={callbacks.navigateToSignIn}>
            <Text category="s2">{t("signIn").toUpperCase()}</Text>
          </Pressable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ signIn: { paddingHorizontal: 10 } });
