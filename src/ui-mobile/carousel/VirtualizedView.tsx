import type { ReactElement, ReactNode } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
  VirtualizedList,
} from "react-native";
import { ScrollArea } from "@/ui-mobile/controls";

export interface VirtualizedViewProps {
  children?: ReactNode;
  /** Returns the header that scrolls with the content. */
  ListHeaderComponent?: () => ReactElement | null;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** This prop has no effect. */
  style?: StyleProp<ViewStyle>;
}

const ONE_ITEM = [0];
const emptyHeader = () => <View />;

/**
 * A scrolling page that can contain vertical lists. These lists are rendered at full length, and only the page scrolls.
 */
export const VirtualizedView = ({
  children,
  ListHeaderComponent = emptyHeader,
  onScroll,
}: VirtualizedViewProps) => (
  <VirtualizedList
    data={ONE_ITEM}
    getItemCount={() => 1}
    getItem={() => undefined}
    renderItem={() => <ScrollArea value="vertical">{children}</ScrollArea>}
    keyExtractor={(_, index) => `index${index}`}
    ListHeaderComponent={ListHeaderComponent()}
    onScroll={onScroll}
    removeClippedSubviews
  />
);
