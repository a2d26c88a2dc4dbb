import type { ReactNode } from "react";
import { Text, type TextProps } from "@/ui-mobile/text";

/** What callers give for a place on a card: words, or a function that draws the place itself. */
export type ContentSource = string | (() => ReactNode);

interface ContentProps extends Omit<TextProps, "children"> {
  from?: ContentSource | null;
}

/** Words in the look of the card, a function's content as it is, nothing for nothing. */
export function Content({ from, ...look }: ContentProps) {
  if (typeof from === "function") return from();
  return from ? <Text {...look}>{from}</Text> : null;
}
