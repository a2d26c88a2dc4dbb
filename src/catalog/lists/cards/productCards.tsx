import { useMemo } from "react";
import { useTranslation } from "@/i18n";
import { type PriceRecord, Pricing, priceText } from "@/ui-mobile/pricing";
import { CardTypes, useEntityOf, useTavoroCtx } from "@/ui-mobile/theme";
import type { ProductCardInputs } from "../models";
import { type CardContent, contentOf } from "./contents";
import { ProductBaseCard } from "./ProductBaseCard";
import { type CardRule, cardRules } from "./rules";

/** The price in the place of a card's words. Rows have room for a text alone. */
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

/** Lists of all kinds of products have one look in the whole school. */
const isMixed = ({ content }: CardRule) => content === "products";

/** The kind of card: a single list's own before the school's usual one. */
export const cardTypeOf = (rule: CardRule, usual?: string, customEntity?: string | null) =>
  (!isMixed(rule) && customEntity) || usual;

function Card({ rule, inputs }: { rule: CardRule; inputs: ProductCardInputs }) {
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
      variant={isMixed(rule) ? undefined : variant}
      width={inputs.width}
      thumbnailWidth={inputs.thumbnailWidth}
      containerStyle={inputs.cardContainerStyle}
      hideIcon={rule.hideIcon}
      isCourseExpired={mayExpire && inputs.isCourseExpired}
      onPress={() => onPress?.(courseType, id, ...more)}
    />
  );
}

const cardOf = (rule: CardRule) =>
  Object.assign((inputs: ProductCardInputs) => <Card rule={rule} inputs={inputs} />, { rule });

export const CourseCard = cardOf(cardRules.CourseCard);
export const TestCard = cardOf(cardRules.TestCard);
export const TestSeriesCard = cardOf(cardRules.TestSeriesCard);
export const BundleCard = cardOf(cardRules.BundleCard);
export const ProductCard = cardOf(cardRules.ProductCard);

export const EnrolledCourseCard = cardOf(cardRules.EnrolledCourseCard);
export const EnrolledTestCard = cardOf(cardRules.EnrolledTestCard);
export const EnrolledTestSeriesCard = cardOf(cardRules.EnrolledTestSeriesCard);
export const EnrolledBundleCard = cardOf(cardRules.EnrolledBundleCard);
export const EnrolledProductCard = cardOf(cardRules.EnrolledProductCard);

export const UnEnrolledCourseCard = cardOf(cardRules.UnEnrolledCourseCard);
export const UnEnrolledTestCard = cardOf(cardRules.UnEnrolledTestCard);
export const UnEnrolledTestSeriesCard = cardOf(cardRules.UnEnrolledTestSeriesCard);
export const UnEnrolledBundleCard = cardOf(cardRules.UnEnrolledBundleCard);
export const UnEnrolledProductCard = cardOf(cardRules.UnEnrolledProductCard);
