import type { Ref } from "react";
import { Animated, type ColorValue, StyleSheet, type TextStyle, useWindowDimensions } from "react-native";
import { type MenuAction, ResponsiveMenu } from "@/ui-mobile/action-bar";
import { TopNavigation } from "@/ui-mobile/controls";
import { topNavBar } from "@/ui-mobile/sizes";
import { type Slot, Text } from "@/ui-mobile/text";
import { useCommonConfigOf, useKittenTheme } from "@/ui-mobile/theme";
import { BrandRow, type SchoolBrand } from "./BrandRow";
import { NavigationAction, type NavigationIcon } from "./NavigationAction";
import { type TopNavBarHandle, useCollapse } from "./useCollapse";

export interface TopNavBarProps {
  title?: string;
  alignment?: "start" | "center";
  navigationIcon?: NavigationIcon;
  navigationAction?: () => unknown;
  accessoryLeft?: Slot;
  /** Replaces the actions of `accessoryRightList`. */
  accessoryRight?: Slot;
  accessoryRightList?: readonly MenuAction[];
  /** If there are too many actions for the bar, moves the last ones to an overflow menu. */
  responsive?: boolean;
  /** Whether a line appears below the bar when the content is scrolled down. The default is true. */
  bottomShadow?: boolean;
  color?: ColorValue;
  transparent?: boolean;
  /** Use "control" for a bar over a picture. */
  appearance?: "control" | (string & {});
  customerConfigData?: SchoolBrand;
  titleTextTransform?: TextStyle["textTransform"];
  /**
   * If a ref is set, the bar lies on top of the content, and may hide while the learner scrolls down. The content must
   * leave space for the bar's height at its top.
   */
  ref?: Ref<TopNavBarHandle>;
}

const isAlignment = (word: unknown) => word === "start" || word === "center";

interface TitleProps extends Pick<TopNavBarProps, "title" | "appearance" | "titleTextTransform"> {
  isAtStart: boolean;
  maxWidth: number;
}

function Title({ title = "", appearance, titleTextTransform, isAtStart, maxWidth }: TitleProps) {
  const isControl = appearance === "control";
  const color = useKittenTheme()["color-basic-100"];
  const align = { textAlign: isAtStart ? "left" : "center" } as const;
  return (
    <Text
      category="s1"
      role="heading"
      level={1}
      numberOfLines={1}
      style={[align, { maxWidth, textTransform: titleTextTransform || "capitalize" }, isControl && { color }]}
    >
      {title}
    </Text>
  );
}

export function TopNavBar(props: TopNavBarProps) {
  const { ref, transparent, navigationIcon = "back", customerConfigData = {} } = props;
  const config = useCommonConfigOf("topNavBar");
  const colors = useKittenTheme();
  const { maxHeight, isScrolledAway, show } = useCollapse(ref, Boolean(config.hideOnScroll));
  const titleWidth = (useWindowDimensions().width * 2) / 3;
  const hasBrand = navigationIcon === "menu" && Boolean(config.isLogoRequired || config.isSchoolNameRequired);
  const alignment = [props.alignment, config.globalAlignment].find(isAlignment) ?? "center";
  const hasLine = isScrolledAway && props.bottomShadow !== false;
  return (
    <Animated.View
      // The bar is shown again when one of its buttons gets the keyboard's focus.
      onFocus={show}
      style={[styles.clip, ref ? styles.overlay : undefined, transparent && styles.whole, { maxHeight }]}
    >
      <TopNavigation
        // The school's logo and name are always next to the menu icon, so `alignment` only applies to a title.
        alignment={hasBrand ? "start" : alignment}
        appearance={props.appearance || "default"}
        title={
          hasBrand ? (
            <BrandRow
              school={customerConfigData}
              hasLogo={Boolean(config.isLogoRequired)}
              hasName={Boolean(config.isSchoolNameRequired)}
              nameWidth={titleWidth}
            />
          ) : (
            props.title && <Title {...props} isAtStart={alignment === "start"} maxWidth={titleWidth} />
          )
        }
        accessoryLeft={
          props.accessoryLeft ?? (
            <NavigationAction
              icon={navigationIcon}
              appearance={props.appearance}
              onPress={props.navigationAction}
            />
          )
        }
        accessoryRight={
          props.accessoryRight ?? (
            <ResponsiveMenu list={props.accessoryRightList} responsive={props.responsive ?? false} />
          )
        }
        style={[
          styles.bar,
          { backgroundColor: props.color ?? colors["background-basic-color-4"] },
          transparent && styles.seeThrough,
          hasLine && { borderBottomWidth: 1, borderBottomColor: colors["border-basic-color-2"] },
        ]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: "hidden", zIndex: 2 },
  overlay: { position: "absolute", top: 0, left: 0, right: 0 },
  whole: { height: topNavBar.HEIGHT },
  bar: { height: topNavBar.HEIGHT - 1, minHeight: 0, marginBottom: 1 },
  seeThrough: { position: "absolute", left: 0, right: 0, backgroundColor: "transparent" },
});
