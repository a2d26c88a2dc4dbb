import type { ComponentType, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** Offset of the spinner, if something covers the top of the list. */
  progressViewOffset?: number;
  enabled?: boolean;
  /** The content of the list. The scroll view passes it to its refresh control. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export type RefreshControlView = ComponentType<RefreshControlProps>;
