import { persist } from "@/core/storage";
import { moderateScale } from "@/ui-mobile/sizes";
import type { ScreenWidgetHeader } from "./models";

const STORED = "widgets:heights";

/**
 * Heights of the widgets before they were ever measured. At a first start there is none for recently opened products.
 */
const usual: Readonly<Record<string, number | undefined>> = {
  promo: moderateScale(125),
  alerts: 30 + moderateScale(226),
  categories_product_variant: 69 + moderateScale(87),
  recents: 0,
  categories_newsfeed_variant: 42 + moderateScale(70),
  post_types: 14 + moderateScale(35),
  hall_of_fame: 86 + moderateScale(140),
};

let kept: Record<string, number> | undefined;

function heights(): Record<string, number> {
  kept ??= { ...persist.getValueSync<Record<string, number>>(STORED) };
  return kept;
}

/** Tells a widget from others, also from one of the same kind that shows something else. */
export const nameOf = (key: string, { list }: ScreenWidgetHeader): string =>
  `${key} ${JSON.stringify(list?.[key] ?? {})}`;

/** How much room a widget took when it was last drawn. What stands below it stays in its place while it loads. */
export const heightOf = (name: string): number | undefined => heights()[name] ?? usual[name.split("-")[0]];

export function keepHeight(name: string, height: number): void {
  if (heights()[name] === height) return;
  heights()[name] = height;
  void persist.setValue(STORED, heights());
}
