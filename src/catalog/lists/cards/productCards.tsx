import { useMemo } from "react";
import { useTranslation } from "@/i18n";
import { type PriceRecord, Pricing, priceText } from "@/ui-mobile/pricing";
import { CardTypes, useEntityOf, useTavoroCtx } from "@/ui-mobile/theme";
import type { ProductCardInputs } from "../models";
import { type CardContent, contentOf } from "./contents";
import { ProductBaseCard } from "./ProductBaseCard";
import type { CardRule } from "./rules";

/** The price, which the card shows in place of other texts. List rows can only show it as plain text. */
function usePrice(price: PriceRecord | undefined, isText: boolean) {
  const { t } = useTranslation("product");
  return useMemo(() => {
    if (!isText) return () => <Pricing pricing={price} />;
    return price && priceText(price, t("free"));
  }, [price, isText, t]);
}

function wordsOf({ caption, description, actionBarText, progress }: CardContent) {
  const hasBar = progress !== undefined;
  return {
    caption,
    description,
    actionBarText,
    progressPercentage: progress,
    progressBarSupportText: hasBar ? actionBarText : undefined,
  };
}

/**
 * Returns the type of card for a list. `customEntity` is a type that the school has set for this list only, and `usual`
 * is the type for all other lists. The list "products" ignores `customEntity`.
 */
export const cardTypeOf = ({ content }: CardRule, usual?: string, customEntity?: string | null) =>
  (content !== "products" && customEntity) || usual;

/** The card of a product. `rule` depends on the list that contains the card. */
export function ProductCard({ rule, ...inputs }: ProductCardInputs & { rule: CardRule }) {
  const { courseDetails: product, pricing, isOTPMode, onPress } = inputs;
  const { id, courseType, enrollmentState } = product;
  const { t } = useTranslation("product");
  const { isDarkMode } = useTavoroCtx();
  const { component, variant } = useEntityOf(rule.entry);
  const cardType = cardTypeOf(rule, component, inputs.customEntity);
  const isPriced = Boolean(isOTPMode) && rule.isPriced(enrollmentState);
  const price = usePrice(pricing?.[id], cardType === CardTypes.threeLineListItem);
  const content = contentOf(rule.content, t, inputs, isPriced);
  const words = isPriced
    ? { caption: content.caption, description: price, actionBarText: price }
    : wordsOf(content);
  const mayExpire =
    rule.expired === "always" || rule.expired === (isPriced ? "beside a price" : "without a price");
  const more = rule.tellsColorMode && !isPriced ? [isDarkMode] : [];
  return (
    <ProductBaseCard
      {...words}
      courseTitle={product.courseTitle}
      courseImageUrl={product.courseImageUrl}
      cardType={cardType}
      variant={rule.content === "products" ? undefined : variant}
      width={inputs.width}
      thumbnailWidth={inputs.thumbnailWidth}
      containerStyle={inputs.cardContainerStyle}
      hideIcon={rule.hideIcon}
      isCourseExpired={mayExpire && inputs.isCourseExpired}
      onPress={() => onPress?.(courseType, id, ...more)}
    />
  );
}
