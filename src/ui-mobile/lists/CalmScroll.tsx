import { startTransition } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

/**
 * Scrolls a list whose further rows are drawn between the frames. Drawn within the scroll event, as they would be
 * otherwise, each row would cost a slow phone several frames.
 */
export const CalmScroll = ({ onScroll, ...rest }: ScrollViewProps) => (
  <ScrollView {...rest} onScroll={(event) => startTransition(() => onScroll?.(event))} />
);
