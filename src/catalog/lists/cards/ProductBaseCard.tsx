import type { ReactNode } from "react";
import { useTranslation } from "@/i18n";
import { ListItems } from "@/ui-mobile/lists";
import { MediaCard, WideCard } from "@/ui-mobile/product-cards";
import { Text } from "@/ui-mobile/text";
import { CardTypes, type SxStyle, useTheme } from "@/ui-mobile/theme";

/** A text, or a function that returns an element to render in place of a text. */
type Words = string | (() => ReactNode);

export interface ProductBaseCardProps {
  courseTitle?: string | null;
  courseImageUrl?: string | null;
  actionBarText?: Words;
  description?: Words;
  caption?: string;
  /** The learner's progress in percent. If it is missing, the card has no progress bar. */
  progressPercentage?: number;
  progressBarSupportText?: string;
  /** One of `CardTypes`. Types that don't exist for products are shown as media cards. */
  cardType?: string | null;
  variant?: string;
  /** Width of a media card. Wide cards and list rows ignore it, because they fill their container. */
  width?: number;
  /** Width of the picture in a media card that has no `width` and fills its container. */
  thumbnailWidth?: number;
  containerStyle?: SxStyle;
  hideIcon?: boolean;
  /** Shows "Expired" in place of the description or the text of the action bar. */
  isCourseExpired?: boolean;
  onPress?: () => unknown;
}

function Expired() {
  const { t } = useTranslation("product");
  return (
    <Text category="c2" status="error" style={{ textTransform: "capitalize" }}>
      {t("expired")}
    </Text>
  );
}
const drawExpired = () => <Expired />;

function Row(props: ProductBaseCardProps) {
  const { description, progressBarSupportText, isCourseExpired } = props;
  const { sx } = useTheme();
  const words = typeof description === "function" ? description() : description;
  return (
    <ListItems
      listItemType="two-line"
      metaDataType="none"
      customCardStyle={sx({ marginHorizontal: 2 })}
      dividerOptions={{ variant: "full-bleed" }}
      primaryText={props.courseTitle}
      secondaryText={isCourseExpired ? <Expired /> : words || progressBarSupportText}
      supportedVisualType="large-thumbnail"
      supportedVisualSource={props.courseImageUrl || "featuregraphics"}
      onPress={props.onPress}
    />
  );
}

/** Cards with texts beside the picture need the full width of the page. */
export const isWideKind = (cardType: unknown) =>
  cardType === CardTypes.threeLineListItem || cardType === CardTypes.wideCard;

export function ProductBaseCard(props: ProductBaseCardProps) {
  const { cardType, variant, containerStyle, isCourseExpired, onPress } = props;
  const title = props.courseTitle ?? "";
  const words = (given?: Words) => (isCourseExpired ? drawExpired : given);
  const shared = { title, image: props.courseImageUrl, containerStyle };
  if (cardType === CardTypes.threeLineListItem) return <Row {...props} />;
  if (cardType === CardTypes.wideCard)
    return (
      <WideCard
        {...shared}
        variant={variant}
        thumbnailTitle={title}
        description={words(props.description)}
        progressBarPercentage={isCourseExpired ? undefined : props.progressPercentage}
        progressBarSupportText={props.progressBarSupportText}
        onPress={onPress}
      />
    );
  const chosen = cardType === CardTypes.mediaCard && { variant, caption: props.caption, width: props.width };
  return (
    <MediaCard
      {...shared}
      {...chosen}
      thumbnailWidth={props.thumbnailWidth}
      hideIcon={props.hideIcon}
      actionBarText={words(props.actionBarText)}
      onCardPress={onPress}
    />
  );
}
