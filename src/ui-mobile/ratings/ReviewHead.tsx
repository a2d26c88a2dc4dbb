/*
 * Draws the top of a review: the author's photo, the name with optional marks, and a second line
 * with stars and the date. `ReviewHead` takes the date as finished text, which callers can make
 * with `formatReviewDate`. For a pending review it adds `ApprovalPending`, whose clock opens a
 * tooltip and which keeps its open state to itself.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { formatDate, type TimeValue } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Tooltip } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { titleCard } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { RatingRow } from "./StarRating";

/**
 * Gives a short month name, the day without a leading zero and a year of four digits.
 */
export const formatReviewDate = (time: TimeValue) => formatDate(time, "MMM D, YYYY");

/** An icon that explains that the school hasn't approved the review yet. */
function ApprovalPending() {
  const { t } = useTranslation("product");
  const [isOpen, setOpen] = useState(false);
  const tintColor = useKittenTheme()["text-hint-color"];
  // The icon is only 18 wide, and `hitSlop` extends the touch area to 18 + 2 × 10 = 38.
  const clock = (
    <Pressable role="button" aria-label={t("approvalPending")} hitSlop={10} onPress={() => setOpen(true)}>
      <Icon name={iconConstants.clock} style={[styles.mark, { tintColor }]} />
    </Pressable>
  );
  // The clock only opens the tooltip. Closing happens through a press on the backdrop.
  return (
    <Tooltip anchor={clock} visible={isOpen} onBackdropPress={() => setOpen(false)}>
      {t("approvalPending")}
    </Tooltip>
  );
}

interface ReviewHeadProps {
  name: string;
  /** Address of a photo. */
  photo?: string | null;
  rating: number | string;
  /** The date of the review. */
  day: string;
  /**
   * Controls both marks: if it isn't set, `icon` is ignored too.
   */
  isPending?: boolean;
  /** Edit or menu icon. Only shown if `isPending` is set, because approved reviews can't be edited. */
  icon?: IconName;
}

export function ReviewHead({ name, photo, rating, day, isPending, icon }: ReviewHeadProps) {
  const colors = useKittenTheme();
  const ground = [colors["color-primary-100"], colors["color-primary-300"]] as const;
  // The name takes the free width and is cut after one line, which keeps the marks at the end of
  // the row. `icon` has no press handler of its own. `RatingRow` accepts the rating as text and
  // rounds it down, so "4.7" gives four stars.
  return (
    <View style={styles.head}>
      <View style={{ width: titleCard.THUMBNAIL_IMAGE_SIZE }}>
        <Thumbnail
          source={photo}
          title={name}
          thumbnailDefaultTextCount={1}
          width={titleCard.THUMBNAIL_IMAGE_SIZE}
          ratio="1:1"
          borderRadius="circle"
          bgColor={ground}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text category="s1" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {isPending && <ApprovalPending />}
          {isPending && icon ? (
            <Icon name={icon} style={[styles.mark, { tintColor: colors["text-hint-color"] }]} />
          ) : null}
        </View>
        <View style={styles.line}>
          <RatingRow rating={rating} height={16} />
          <Text category="c1" appearance="hint">
            {day}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1, textTransform: "capitalize" },
  mark: { width: 18, height: 18 },
});
