import { View } from "react-native";
import { usePlainState } from "@/ui-mobile/templates";
import { cardRules, ProductCard } from "./cards";
import type { OnCoursePress, ProductCardInputs } from "./models";

/** Values that cards read from the `data` of the surrounding page. Cards re-render when these values change. */
export interface ProductCardData extends Pick<ProductCardInputs, "isOTPMode" | "pricing"> {
  coursesData?: Pick<ProductCardInputs, "courseCompletionStatsRaw">;
}

type Given = Omit<ProductCardInputs, "isOTPMode" | "pricing" | "courseCompletionStatsRaw" | "onPress">;

export interface AllProductCardsProps extends Given {
  /** One of `ENTITY_TYPE`. Nothing is rendered for other values. */
  entity: string;
  onCoursePress?: OnCoursePress;
}

/**
 * Renders the card of a product. `entity` is the kind of list that contains the card, and determines the card's texts.
 * Must be rendered inside a `PlainStoreProvider` with the page's props.
 */
export function AllProductCards({ entity, onCoursePress, ...given }: AllProductCardsProps) {
  const newest = usePlainState(({ data }: { data?: ProductCardData }) => ({
    isOTPMode: data?.isOTPMode,
    pricing: data?.pricing,
    courseCompletionStatsRaw: data?.coursesData?.courseCompletionStatsRaw,
  }));
  const rule = cardRules.get(entity);
  return rule ? <ProductCard {...given} {...newest} rule={rule} onPress={onCoursePress} /> : <View />;
}
