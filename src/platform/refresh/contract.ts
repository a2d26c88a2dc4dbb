import type { ComponentType, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface RefreshControlProps {
  /** Whether the list is being refreshed. */
  refreshing: boolean;
  onRefresh?: () => void;
  /** Offset of the spinner, if something covers the top of the list. */
  progressViewOffset?: number;
  enabled?: boolean;
  /** The content of the list. The scroll view passes it to its refresh control. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Pulling a list down at its top refreshes it. */
export type RefreshControlView = ComponentType<RefreshControlProps>;
