import { startTransition } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

/**
 * Scroll view for lists that render more rows while they scroll. The transition lets React render the rows between
 * frames. If they were rendered within the scroll event, each row would cost a slow phone several frames.
 */
export const CalmScroll = ({ onScroll, ...rest }: ScrollViewProps) => (
  <ScrollView {...rest} onScroll={(event) => startTransition(() => onScroll?.(event))} />
);
