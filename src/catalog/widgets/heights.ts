import { persist } from "@/core/storage";
import { moderateScale } from "@/ui-mobile/sizes";
import type { ScreenWidgetHeader } from "./models";

const STORED = "widgets:heights";

/**
 * Expected heights of widgets that haven't been measured yet. The widget with recently opened products (`recents`) is
 * empty at the first start, so its height is 0.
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

/**
 * Identifies a widget by its key and its settings, because two widgets of the same kind can show different
 * content.
 */
export const nameOf = (key: string, { list }: ScreenWidgetHeader): string =>
  `${key} ${JSON.stringify(list?.[key] ?? {})}`;

/**
 * The last measured height of a widget. It is reserved while the widget loads, so that the content below doesn't
 * move.
 */
export const heightOf = (name: string): number | undefined => heights()[name] ?? usual[name.split("-")[0]];

export function keepHeight(name: string, height: number): void {
  if (heights()[name] === height) return;
  heights()[name] = height;
  void persist.setValue(STORED, heights());
}
