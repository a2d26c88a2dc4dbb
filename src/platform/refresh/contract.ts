import type { ComponentType, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface RefreshControlProps {
  /** Whether the list is being refreshed. */
  refreshing: boolean;
  onRefresh?: () => void;
  /** Keeps the sign clear of what lies over the list's top. */
  progressViewOffset?: number;
  enabled?: boolean;
  /** Given by the scrolling view that it belongs to. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Pulling a list down at its top refreshes it. */
export type RefreshControlView = ComponentType<RefreshControlProps>;
