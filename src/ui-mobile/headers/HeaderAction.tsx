/*
 * Draws one icon button for a navigation bar. The props that the control offers for its icon are
 * spread after the name, so the bar can style the icon. The handler is optional.
 */
import type { GestureResponderEvent } from "react-native";
import type { IconName } from "@/assets";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";

interface HeaderActionProps {
  iconName: IconName;
  /** Label for screen readers. */
  label: string;
  onPress?: (event: GestureResponderEvent) => unknown;
}

export const HeaderAction = ({ iconName, label, onPress }: HeaderActionProps) => (
  <TopNavigationAction
    accessibilityLabel={label}
    icon={(offered) => <Icon name={iconName} {...offered} />}
    onPress={(event) => onPress?.(event)}
  />
);
