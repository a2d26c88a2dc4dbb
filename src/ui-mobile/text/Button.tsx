import {
  type ButtonAppearance,
  Button as ControlButton,
  type ButtonProps as ControlButtonProps,
} from "@/ui-mobile/controls";
import { useTheme } from "@/ui-mobile/theme";
import { getMappedStatus, type StatusInput } from "./status";

type PassedOn =
  | ("size" | "disabled" | "style" | "accessoryLeft" | "accessoryRight")
  | ("activeOpacity" | "hitSlop" | "textStyle" | "numberOfLines");

export interface ButtonProps extends Pick<ControlButtonProps, PassedOn> {
  status?: StatusInput;
  /** The label, also for screen readers. */
  text?: string;
  appearance?: ButtonAppearance;
  onPress?: () => unknown;
}

export function Button(props: ButtonProps) {
  const { status = "primary", text = "", appearance = "filled", style, onPress, ...rest } = props;
  const { borderRadius, borderWidth } = useTheme().theme.button;
  const frame = { borderRadius, borderWidth: appearance === "ghost" ? 0 : borderWidth || 1 };
  return (
    <ControlButton
      {...rest}
      appearance={appearance}
      status={status ? getMappedStatus(status) : undefined}
      style={[frame, style]}
      accessibilityLabel={text}
      onPress={() => onPress?.()}
    >
      {text}
    </ControlButton>
  );
}
