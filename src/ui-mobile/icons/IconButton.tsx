/*
 * Wraps a themed button around a single icon, which is passed as the button's left accessory, and
 * forwards the remaining props to the button.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Button, type ButtonProps } from "@/ui-mobile/text";
import { Icon, type IconProps } from "./Icon";

export interface IconButtonProps extends Pick<ButtonProps, "appearance" | "status" | "size" | "disabled"> {
  name: IconProps["name"];
  iconStyle?: IconProps["style"];
  pack?: IconProps["pack"];
  buttonStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
}

export function IconButton(props: IconButtonProps) {
  const { name, iconStyle, pack, buttonStyle, onPress, accessibilityLabel = "", ...rest } = props;
  // The props that the button offers to its accessory are spread last, so an offered `style`
  // replaces `iconStyle`. The press event isn't passed on to `onPress`.
  return (
    <Button
      {...rest}
      style={buttonStyle}
      accessibilityLabel={accessibilityLabel}
      accessoryLeft={(offered) => <Icon name={name} style={iconStyle} pack={pack} {...offered} />}
      onPress={() => onPress?.()}
    />
  );
}
