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
  /** Gives what scrolls above the content. */
  ListHeaderComponent?: () => ReactElement | null;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Accepted for its callers' sake; the list takes no look from them. */
  style?: StyleProp<ViewStyle>;
}

const ONE_ITEM = [0];
const emptyHeader = () => <View />;

/** A page that scrolls as a whole although its content holds lists of its own. */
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
