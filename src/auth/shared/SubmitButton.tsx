/*
 * Renders the main button of a form, which shows a spinner instead of its text while the request
 * runs. It is also disabled during that time, so a second press can't start the request again.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { BusySign } from "@/ui-mobile/loading";
import { Button, type ButtonAppearance } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

interface SubmitButtonProps {
  text: string;
  appearance?: ButtonAppearance;
  isInProgress?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function SubmitButton(props: SubmitButtonProps) {
  const { text, appearance, isInProgress = false, disabled, style, onPress } = props;
  const color = useKittenTheme()["color-primary-500"];
  // The spinner replaces the visible text, so `accessibilityLabel` keeps the button's name for
  // screen readers. `style` comes last and can override the width.
  return (
    <Button
      size="large"
      appearance={appearance}
      accessibilityLabel={text}
      aria-busy={isInProgress}
      disabled={disabled || isInProgress}
      style={[styles.button, style]}
      onPress={onPress}
    >
      {isInProgress ? () => <BusySign size="small" color={color} /> : text}
    </Button>
  );
}

const styles = StyleSheet.create({ button: { width: "70%", alignSelf: "center" } });
