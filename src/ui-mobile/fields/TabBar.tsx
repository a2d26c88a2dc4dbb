/*
 * Passes the selected index, the callback and the tabs on to the controls' tab bar. It stores no
 * selection itself.
 */
import type { ReactNode } from "react";
import { TabBar as ControlTabBar } from "@/ui-mobile/controls";

export interface TabBarProps {
  selectedIndex?: number;
  onSelect?: (index: number) => void;
  /** The controls' `Tab`s. */
  children?: ReactNode;
}

export const TabBar = ({ selectedIndex, onSelect, children }: TabBarProps) => (
  <ControlTabBar selectedIndex={selectedIndex} onSelect={onSelect}>
    {children}
  </ControlTabBar>
);
