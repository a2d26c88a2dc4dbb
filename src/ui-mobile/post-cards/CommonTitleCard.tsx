/*
 * Fills the slots of `PostFrame` with a header, body settings, an action bar and a separator, and
 * leaves it to the frame which of them appear. The exported component first replaces the press
 * handler through `useNewest` and then renders a memoised card. From there, the same props travel
 * on to the header, its descriptions and the action bar, and each takes what it needs.
 */
import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ResponsiveMenu } from "@/ui-mobile/action-bar";
import { useNewest } from "@/ui-mobile/product-cards";
import { titleCard } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { CommonActions, type CommonActionsProps } from "./CommonActions";
import { introduceSpaceIfNotPresent } from "./introduceSpaceIfNotPresent";
import { PostFrame } from "./PostFrame";
import { PostTile } from "./PostTile";
import { PostTitle } from "./PostTitle";
import type { PostCardProps } from "./postCard";

export interface CommonTitleCardProps extends PostCardProps, CommonActionsProps {
  headerTitle?: string;
  /** Shows a tile with the icon or logo before the title. */
  isHeaderThumbnail?: boolean;
  /**
   * The icon and the logo are only used together with `isHeaderThumbnail`.
   */
  headerIcon?: string | null;
  headerLogo?: string | null;
  /** Determines the background colours of the header's icon. */
  contentType?: string;
  headerDescription?: ReactNode;
  headerDescription2?: ReactNode;
  /**
   * If this is undefined, `PostBody` falls back to two lines.
   */
  bodyDescriptionNumberOfLines?: number;
  /** Shown if the description is blank. */
  bodyDescription2?: ReactNode;
}

/**
 * Returns null if both descriptions are missing, because an empty row would still add its top
 * margin. If the two don't fit side by side, the second one wraps below the first.
 */
function Descriptions({ headerDescription, headerDescription2 }: CommonTitleCardProps) {
  const { sx } = useTheme();
  if (!headerDescription && !headerDescription2) return null;
  return (
    <View style={[styles.row, styles.flowing, sx({ marginTop: 1 })]}>
      <Text category="c1" appearance="hint" style={sx({ paddingRight: 1 })}>
        {headerDescription}
      </Text>
      <Text category="c1" appearance="hint">
        {headerDescription2}
      </Text>
    </View>
  );
}

/**
 * A missing title becomes a single space in `introduceSpaceIfNotPresent`. For the tile, a colour
 * token in `customStyles` takes precedence over the colours of `contentType`.
 */
function Header(props: CommonTitleCardProps) {
  const { headerTitle, menuList = [] } = props;
  const { sx } = useTheme();
  const iconColor = useKittenTheme()["background-alternative-color-1"];
  return (
    <View style={[styles.header, sx({ padding: 2 })]}>
      <View style={[styles.row, styles.names]}>
        {props.isHeaderThumbnail && (
          <View style={sx({ padding: 2 })}>
            <PostTile
              title={headerTitle}
              iconName={props.headerIcon}
              image={props.headerLogo}
              contentType={props.contentType}
              colorToken={props.customStyles?.postTypeBgColor}
              size={props.thumbnailSize ?? titleCard.THUMBNAIL_SIZE}
            />
          </View>
        )}
        <View style={[styles.words, sx({ padding: 2 })]}>
          <PostTitle
            title={introduceSpaceIfNotPresent(headerTitle)}
            subtitle={props.headerSubtitle}
            numberOfLines={2}
          />
          <Descriptions {...props} />
        </View>
      </View>
      {menuList.length > 0 && (
        <View style={sx({ paddingTop: 2 })}>
          <ResponsiveMenu list={menuList} iconColor={iconColor} />
        </View>
      )}
    </View>
  );
}

/**
 * The view has no content, so its thin border is all that is visible of it.
 */
function Separator() {
  const { sx } = useTheme();
  const borderColor = useKittenTheme()["border-basic-color-4"];
  return <View style={[styles.line, { borderColor }, sx({ marginHorizontal: 4, marginVertical: 2 })]} />;
}

/** Padding below the text if there is no action bar. */
const LAST_INSET = 14;

/**
 * `memo` compares each prop by identity. A `menuList`, an action list or a JSX description that
 * the parent creates anew therefore renders the card again, even if it looks the same.
 */
const SteadyCommonTitleCard = memo(function CommonCard(props: CommonTitleCardProps) {
  // The default is resolved here because the frame and the body's padding both depend on it. With
  // an action bar, the body has a bottom padding of 2 and the frame 0; without one, they have 14
  // and 4.
  const { showActionbar = false } = props;
  return (
    <PostFrame
      {...props}
      showActionbar={showActionbar}
      header={<Header {...props} />}
      body={{
        descriptionLines: props.bodyDescriptionNumberOfLines,
        instead: props.bodyDescription2,
        paddingBottom: showActionbar ? 2 : LAST_INSET,
      }}
      actionBar={<CommonActions {...props} />}
      separator={<Separator />}
    />
  );
});

/** A card of a community or a notification. */
export const CommonTitleCard = (props: CommonTitleCardProps) => (
  <SteadyCommonTitleCard {...props} {...useNewest(props, "onHandleCard")} />
);

/**
 * `names` and `words` take the width that remains beside the menu, so a long title wraps or is cut
 * off instead of pushing the menu out of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", overflow: "hidden", maxWidth: "100%" },
  row: { flexDirection: "row", alignItems: "flex-start" },
  flowing: { flexWrap: "wrap" },
  names: { flex: 1 },
  words: { flex: 1, overflow: "hidden" },
  line: { borderWidth: 0.25 },
});
