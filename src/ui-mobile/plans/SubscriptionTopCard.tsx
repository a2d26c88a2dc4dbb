import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { InColumn, useAvailableWidth } from "@/ui-mobile/column";
import { IconButton } from "@/ui-mobile/icons";
import { DuoToneImage } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";
import { isPrimaryTurned, textOn, useKittenTheme } from "@/ui-mobile/theme";
import { usePictureHeight } from "@/ui-mobile/thumbnails";
import { PopularBadge } from "./PopularBadge";
import { SchoolMenu, type SchoolMenuProps } from "./SchoolMenu";

export interface SubscriptionTopCardProps extends SchoolMenuProps {
  /** Address of the picture. */
  source?: string | null;
  title?: string | null;
  description?: string | null;
  navBarTitle?: string;
  isMostPopular?: boolean;
  actionText?: string;
  onActionTextPress?: () => void;
  navigateBack: () => void;
  navigateToSignIn: () => void;
  /** Whether the header has the menu for signed-in learners. If not, it has a button for signing in. */
  showOverflowMenuIcon?: boolean;
}

function Ground({ source, children }: { source?: string | null; children: ReactNode }) {
  const colors = useKittenTheme();
  const width = useAvailableWidth();
  // The white text needs a dark background. If the school's colour is yellow, even this dark shade is too
  // light, so `textOn` darkens it further.
  const deep = isPrimaryTurned(colors) ? "color-primary-200" : "color-primary-700";
  const tone = textOn(colors, deep, [colors["color-basic-100"]]);
  // The text also needs this background while the picture is loading.
  const frame = [styles.frame, { width, minHeight: usePictureHeight(width, "16:9"), backgroundColor: tone }];
  if (!source) return <View style={frame}>{children}</View>;
  return (
    <DuoToneImage
      source={source}
      resizeMode="cover"
      tintColor={[tone, colors["color-basic-1100"]]}
      style={frame}
    >
      {children}
    </DuoToneImage>
  );
}

/** The header of a page that sells a plan or a course, with a picture as its background. */
export function SubscriptionTopCard(props: SubscriptionTopCardProps) {
  const { t } = useTranslation("common");
  const colors = useKittenTheme();
  const color = colors["color-basic-100"];
  const light = { color };
  return (
    <Ground source={props.source}>
      <View style={styles.row}>
        <IconButton
          appearance="ghost"
          status="control"
          name={iconConstants.arrowLeft}
          accessibilityLabel={t("goBack")}
          onPress={props.navigateBack}
        />
        <Text category="s1" numberOfLines={1} style={[styles.title, light]}>
          {props.navBarTitle ?? ""}
        </Text>
        {props.showOverflowMenuIcon ? (
          <SchoolMenu {...props} isOnPicture />
        ) : (
          <Pressable role="button" hitSlop={12} style={styles.signIn} onPress={props.navigateToSignIn}>
            <Text category="s2" style={light}>
              {t("signIn").toUpperCase()}
            </Text>
          </Pressable>
        )}
      </View>
      <InColumn style={styles.words}>
        <View style={styles.row}>
          <Text category="h5" role="heading" level={1} style={[styles.title, light]}>
            {props.title ?? ""}
          </Text>
          {props.isMostPopular && <PopularBadge />}
        </View>
        <Text category="p2" numberOfLines={2} style={light}>
          {props.description ?? ""}
        </Text>
        {props.actionText ? (
          <Pressable role="button" hitSlop={8} onPress={props.onActionTextPress}>
            <Text category="s2" style={light}>
              {props.actionText}
            </Text>
          </Pressable>
        ) : null}
      </InColumn>
    </Ground>
  );
}

const styles = StyleSheet.create({
  frame: { padding: 8, justifyContent: "space-between" },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flex: 1 },
  signIn: { paddingHorizontal: 8 },
  words: { padding: 8, gap: 8 },
});
