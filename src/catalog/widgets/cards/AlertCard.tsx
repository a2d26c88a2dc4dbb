import type { StyleProp, ViewStyle } from "react-native";
import { assets } from "@/assets";
import { formatDate, timeAtSchool, toDate } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { useAvailableWidth } from "@/ui-mobile/column";
import { CoverCard } from "@/ui-mobile/product-cards";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { blackTintOverlay, bulletCharacter, useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import type { EventData } from "../../models/alerts";

export interface AlertCardProps {
  item: EventData;
  /** A "fit-screen" card is almost as wide as the phone's screen. Cards of all other types are narrower. */
  cardType?: string;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The side margin of the pages and carousels that contain alert cards. */
const MARGIN = 16;

const isLive = ({ startTime, endTime }: EventData, now = timeAtSchool()) =>
  toDate(startTime).getTime() < now && now < toDate(endTime).getTime();

const startOf = ({ startTime }: EventData) => {
  const isToday = toDate(startTime).toDateString() === new Date(timeAtSchool()).toDateString();
  return formatDate(startTime, isToday ? "h:mm A" : "D MMM, h:mm A");
};

/** A live class with its start time, or with a label if the class is running. */
export function AlertCard({ item, cardType = "medium", onPress, style }: AlertCardProps) {
  const { t } = useTranslation("product");
  const room = useAvailableWidth();
  const color = useKittenTheme()["color-basic-100"];
  const images = useTavoroCtx().assets?.images ?? assets.images;
  const { title = "", caption, author, author_image: picture } = item.alertData;
  const status = isLive(item) ? t("liveNow") : startOf(item);
  return (
    <CoverCard
      title={title}
      numberOfLinesInTitle={2}
      overline={caption?.toUpperCase() ?? ""}
      numberOfLinesInOverline={1}
      coverImgSrc={picture || images.defaultAlertBackground}
      showTag
      tagText="LIVE"
      subtitle={
        <Text category="c1" numberOfLines={1} style={{ color }}>
          {author ? `${status} ${bulletCharacter} ${author}` : status}
        </Text>
      }
      borderRadius="medium"
      tintColor={blackTintOverlay}
      width={Math.min(moderateScale(cardType === "fit-screen" ? 328 : 200), room - 2 * MARGIN)}
      style={style}
      onPress={onPress}
    />
  );
}
