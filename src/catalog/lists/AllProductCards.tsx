import { View } from "react-native";
import { usePlainState } from "@/ui-mobile/templates";
import { ENTITY_TYPE, type TemplateRecord } from "@/ui-mobile/theme";
import * as cards from "./cards";
import type { OnCoursePress, ProductCardInputs } from "./models";

const cardOf: Record<string, typeof cards.CourseCard | undefined> = {
  [ENTITY_TYPE.COURSE]: cards.CourseCard,
  [ENTITY_TYPE.TEST]: cards.TestCard,
  [ENTITY_TYPE.TELEGRAM]: cards.TestCard,
  [ENTITY_TYPE.ENROLLED_TELEGRAM]: cards.TestCard,
  [ENTITY_TYPE.UNENROLLED_TELEGRAM]: cards.TestCard,
  [ENTITY_TYPE.TEST_SERIES]: cards.TestSeriesCard,
  [ENTITY_TYPE.BUNDLE]: cards.BundleCard,
  [ENTITY_TYPE.BATCH]: cards.BundleCard,
  [ENTITY_TYPE.PRODUCTS]: cards.ProductCard,
  [ENTITY_TYPE.ENROLLED_COURSE]: cards.EnrolledCourseCard,
  [ENTITY_TYPE.ENROLLED_TEST]: cards.EnrolledTestCard,
  [ENTITY_TYPE.ENROLLED_TEST_SERIES]: cards.EnrolledTestSeriesCard,
  [ENTITY_TYPE.ENROLLED_BUNDLE]: cards.EnrolledBundleCard,
  [ENTITY_TYPE.ENROLLED_BATCH]: cards.EnrolledBundleCard,
  [ENTITY_TYPE.ENROLLED_PRODUCTS]: cards.EnrolledProductCard,
  [ENTITY_TYPE.UNENROLLED_COURSE]: cards.UnEnrolledCourseCard,
  [ENTITY_TYPE.UNENROLLED_TEST]: cards.UnEnrolledTestCard,
  [ENTITY_TYPE.UNENROLLED_TEST_SERIES]: cards.UnEnrolledTestSeriesCard,
  [ENTITY_TYPE.UNENROLLED_BUNDLE]: cards.UnEnrolledBundleCard,
  [ENTITY_TYPE.UNENROLLED_BATCH]: cards.UnEnrolledBundleCard,
  [ENTITY_TYPE.UNENROLLED_PRODUCTS]: cards.UnEnrolledProductCard,
};

const cardFor = (entity: string) => (Object.hasOwn(cardOf, entity) ? cardOf[entity] : undefined);

/** Whether an entity's cards have their words below the picture, and are as wide as their place. */
export function isBigCard(entityConfig: TemplateRecord, entity: string, customEntity?: string | null) {
  const rule = cardFor(entity)?.rule;
  if (!rule) return false;
  return !cards.isWideKind(cards.cardTypeOf(rule, entityConfig[rule.entry]?.component, customEntity));
}

/** What cards read of the `data` of the screen's template, whenever it changes. */
export interface ProductCardData extends Pick<ProductCardInputs, "isOTPMode" | "pricing"> {
  coursesData?: Pick<ProductCardInputs, "courseCompletionStatsRaw">;
}

type Given = Omit<ProductCardInputs, "isOTPMode" | "pricing" | "courseCompletionStatsRaw" | "onPress">;

export interface AllProductCardsProps extends Given {
  /** One of `ENTITY_TYPE`; nothing is drawn for any other. */
  entity: string;
  onCoursePress?: OnCoursePress;
}

/** A product in the card of its list's entity. It stands inside a screen's template that has a store of its own. */
export function AllProductCards({ entity, onCoursePress, ...given }: AllProductCardsProps) {
  const newest = usePlainState(({ data }: { data?: ProductCardData }) => ({
    isOTPMode: data?.isOTPMode,
    pricing: data?.pricing,
    courseCompletionStatsRaw: data?.coursesData?.courseCompletionStatsRaw,
  }));
  const Card = cardFor(entity);
  return Card ? <Card {...given} {...newest} onPress={onCoursePress} /> : <View />;
}
