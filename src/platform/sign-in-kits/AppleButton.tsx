/*
 * Renders the Apple library's own sign-in button in white or black. A press only calls `onPress`,
 * so the caller has to start the sign-in.
 */
import { AppleButton as KitButton } from "@invertase/react-native-apple-authentication";
import type { AppleButtonProps } from "./contract";

export function AppleButton({ isWhite, cornerRadius, style, onPress }: AppleButtonProps) {
  const buttonStyle = isWhite ? KitButton.Style.WHITE : KitButton.Style.BLACK;
  return (
    <KitButton
      buttonStyle={buttonStyle}
      buttonType={KitButton.Type.SIGN_IN}
      cornerRadius={cornerRadius}
      style={style}
      onPress={onPress}
    />
  );
}
