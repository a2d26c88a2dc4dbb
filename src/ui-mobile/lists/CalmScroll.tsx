import { startTransition } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

/**
 * Scroll view for lists that render more rows while they scroll. `startTransition` lets React interrupt this work, so
 * that scrolling stays smooth on slow phones.
 */
export const CalmScroll = ({ onScroll, ...rest }: ScrollViewProps) => (
  <ScrollView {...rest} onScroll={(event) => startTransition(() => onScroll?.(event))} />
);
