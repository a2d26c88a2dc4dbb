/*
 * Assembles the side drawer from the brand line, the profile row and the groups of entries, which
 * scroll together above a fixed line with the app's version. The groups all receive the same
 * `drawerProps` and take what they need from them, so a new group needs no extra wiring here.
 */
import type { ComponentType, ReactNode } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { AccountGroup, DestinationsGroup } from "./AccountGroups";
import { AppGroups } from "./AppGroups";
import { DarkModeGroup } from "./DarkModeGroup";
import { DrawerBrand, ProfileRow } from "./DrawerHead";
import type { DrawerProps } from "./models";
import { useClosing } from "./useClosing";

export interface DrawerViewProps {
  drawerProps: DrawerProps;
  /** The scroll view around the drawer's content. The drawer's navigator passes in its own scroll view. */
  DrawerContentScrollView?: ComponentType<ScrollViewProps & { children: ReactNode }>;
}

/**
 * `flexGrow` lets a short list of entries fill the height of the scroll view. The zero paddings
 * are there so that rows and full-bleed dividers reach the edges of the drawer.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 0, paddingStart: 0, paddingEnd: 0 },
  version: { textAlign: "center", marginTop: 4, marginBottom: 10 },
});

/**
 * Defined outside `DrawerView` so that its identity is stable. A component created during
 * rendering would be a new type each time, and React would mount the whole content again and lose
 * the scroll position.
 */
const PlainScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;

/** The content of the side drawer: the learner's profile, and all entries. */
export function DrawerView({ drawerProps, DrawerContentScrollView = PlainScrollView }: DrawerViewProps) {
  const { data, callbacks } = drawerProps;
  // Visitors don't get the school's destinations at all, whereas `AccountGroup` is rendered for
  // everyone and hides its private entries one by one.
  const { userData, drawerConfig } = data;
  const { closing } = useClosing(drawerProps);
  const backgroundColor = useKittenTheme()["background-basic-color-4"];
  return (
    <Layout level="4" style={styles.fill}>
      <DrawerContentScrollView style={{ backgroundColor }} contentContainerStyle={styles.content}>
        {Boolean(drawerConfig.isLogoRequired) && <DrawerBrand {...data} />}
        <ProfileRow
          user={userData}
          onPress={closing(userData.isUserLoggedIn ? callbacks.goToProfileEdit : callbacks.goToSignIn)}
        />
        <DarkModeGroup {...drawerProps} />
        {userData.isUserLoggedIn && <DestinationsGroup {...drawerProps} />}
        <AccountGroup {...drawerProps} />
        <AppGroups {...drawerProps} />
      </DrawerContentScrollView>
      <Text category="c1" appearance="hint" style={styles.version}>
        {data.appDisplayVersion}
      </Text>
    </Layout>
  );
}
