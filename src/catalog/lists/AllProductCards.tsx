import { View } from "react-native";
import { usePlainState } from "@/ui-mobile/templates";
import { cardRules, ProductCard } from "./cards";
import type { OnCoursePress, ProductCardInputs } from "./models";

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
  const rule = cardRules.get(entity);
  return rule ? <ProductCard {...given} {...newest} rule={rule} onPress={onCoursePress} /> : <View />;
}
