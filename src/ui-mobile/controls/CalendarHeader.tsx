/*
 * Draws the row above a calendar: a title that can be pressed, between two arrows. It keeps no
 * state and only reports the presses, so the caller decides what they change.
 */
import { StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { Button, type SlotProps } from "@/ui-mobile/text";
import { TopNavigationAction } from "./TopNavigationAction";

export interface CalendarHeaderProps {
  title: string;
  /** Accessibility hint: what pressing the title does. */
  hint: string;
  onTitle: () => void;
  /**
   * Gets a direction, not a distance. The calendar multiplies it by the stride of its open view.
   */
  onStep: (step: 1 | -1) => void;
}

/**
 * Returns a function, because the action draws its icon as a slot and passes the style to it. The
 * props are optional, so the icon must also work without a style.
 */
const arrow = (name: IconName) => (props?: SlotProps) => <Icon name={name} style={props?.style} />;

export const CalendarHeader = ({ title, hint, onTitle, onStep }: CalendarHeaderProps) => (
  <View style={styles.header}>
    <TopNavigationAction
      accessibilityLabel="Previous"
      icon={arrow(iconConstants.left)}
      onPress={() => onStep(-1)}
    />
    <Button appearance="ghost" status="basic" accessibilityHint={hint} onPress={onTitle}>
      {title}
    </Button>
    <TopNavigationAction
      accessibilityLabel="Next"
      icon={arrow(iconConstants.right)}
      onPress={() => onStep(1)}
    />
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
