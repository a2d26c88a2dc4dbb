import type { ReactNode } from "react";
import { Text, type TextProps } from "@/ui-mobile/text";

/** The content of one part of a card: a text, or a function that renders the content. */
export type ContentSource = string | (() => ReactNode);

interface ContentProps extends Omit<TextProps, "children"> {
  from?: ContentSource | null;
}

export function Content({ from, ...look }: ContentProps) {
  if (typeof from === "function") return from();
  return from ? <Text {...look}>{from}</Text> : null;
}
