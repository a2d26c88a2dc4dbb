/*
 * Chooses the control of a row by `metaType` and connects it to the callbacks in `options`.
 * Checkbox and switch start from `defaultValue` and report changes through `onChangeValue`,
 * whereas the icon and the fold button only report presses through `onPress`. Whether a row is
 * collapsed is decided by the caller, who has to pass a new `isCollapsed` after a press.
 */
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import type { IconName } from "@/assets";
import { CheckBox, Toggle } from "@/ui-mobile/fields";
import { StatusIcon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { Button } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

export interface MetaDataOptions {
  /**
   * Used by "checkbox" and "switch" only, like `onChangeValue`.
   */
  defaultValue?: boolean;
  onChangeValue?: (value: boolean) => unknown;
  /** Called when the icon, or the button that collapses the row, is pressed. */
  onPress?: () => unknown;
  /** Screen reader label of the icon. By default, it is the row's title. */
  label?: string;
  /**
   * Without a name, the types "icon" and "reorder" render nothing.
   */
  iconName?: IconName;
  /**
   * If it is missing or empty, the icon has the theme's basic text colour.
   */
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * If true, the button shows "Down" and tells screen readers that the row isn't expanded. The
   * default is false.
   */
  isCollapsed?: boolean;
  component?: ReactNode;
}

export interface MetaActionsProps {
  /** "checkbox", "switch", "icon", "reorder", "expand-collapse" or "component". Any other type renders nothing. */
  metaType?: string;
  options?: MetaDataOptions;
  /** Screen reader label of the control. */
  label?: string;
}

/**
 * `options.label` takes precedence over the row's title, even if it is an empty string, because
 * `??` only replaces null and undefined.
 */
function GlyphButton({ options, label }: { options: MetaDataOptions; label?: string }) {
  const plain = useKittenTheme()["text-basic-color"];
  const { iconName, iconColor, iconStyle, onPress } = options;
  return (
    <Pressable
      role="button"
      accessibilityLabel={options.label ?? label}
      hitSlop={10}
      onPress={() => onPress?.()}
      style={(state) => [styles.glyph, iconStyle, feedbackOf(state)]}
    >
      {iconName && <StatusIcon name={iconName} color={iconColor || plain} />}
    </Pressable>
  );
}

/**
 * The label is always the row's title here; `options.label` isn't read. The name and the colour
 * come after `offered`, so they override what the button offers for its icon.
 */
function FoldButton({ options, label }: { options: MetaDataOptions; label?: string }) {
  const { isCollapsed = false, onPress } = options;
  const color = useKittenTheme()["background-alternative-color-1"];
  return (
    <Button
      status="basic"
      appearance="ghost"
      accessibilityLabel={label}
      aria-expanded={!isCollapsed}
      accessoryLeft={(offered) => (
        <StatusIcon {...offered} name={isCollapsed ? "Down" : "Up"} color={color} />
      )}
      onPress={() => onPress?.()}
    />
  );
}

/** The control of a row, usually at its end. */
export function MetaActions({ metaType, options = {}, label }: MetaActionsProps) {
  const { defaultValue, onChangeValue, iconName, component } = options;
  switch (metaType) {
    case "checkbox":
      return <CheckBox accessibilityLabel={label} defaultValue={defaultValue} onChange={onChangeValue} />;
    case "switch":
      return (
        <Toggle
          accessibilityLabel={label}
          defaultValue={defaultValue}
          onToggle={onChangeValue}
          style={styles.switch}
        />
      );
    // Both types draw the same button, and dragging isn't handled here.
    case "icon":
    case "reorder":
      return iconName ? <GlyphButton options={options} label={label} /> : null;
    case "expand-collapse":
      return <FoldButton options={options} label={label} />;
    case "component":
      return component ?? null;
    default:
      return null;
  }
}

/**
 * The scale changes only how the switch is drawn, not its layout: a switch 50 points wide is drawn
 * 30 points wide but still takes up 50.
 */
const styles = StyleSheet.create({
  glyph: { justifyContent: "center" },
  switch: { transform: [{ scaleX: 0.6 }, { scaleY: 0.6 }] },
});
