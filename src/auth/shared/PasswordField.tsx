/*
 * Wraps `TextField` for passwords and adds an eye button that shows or hides the typed text. The
 * caller works out the caption and status and passes them in `hint`, while the visibility is state
 * of this component, so a field starts out hidden and is toggled on its own.
 */
import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { TextField, type TextFieldProps } from "@/ui-mobile/fields";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import type { SlotProps } from "@/ui-mobile/text";
import type { PasswordHint } from "./passwordHint";

interface PasswordFieldProps extends Omit<TextFieldProps, "caption" | "status" | "secureTextEntry"> {
  hint: PasswordHint;
  isNew: boolean;
}

export function PasswordField({ hint, isNew, ...field }: PasswordFieldProps) {
  const [isShown, setShown] = useState(false);
  const eye = ({ style }: SlotProps) => (
    <Pressable
      role="button"
      accessibilityLabel={isShown ? "Hide password" : "Show password"}
      hitSlop={10}
      style={(state) => [styles.eye, feedbackOf(state)]}
      onPress={() => setShown(!isShown)}
    >
      <Icon name={isShown ? iconConstants.eye : iconConstants.eyeSlash} style={style} />
    </Pressable>
  );
  // The order of the props matters. A caller's `field` can replace the defaults above the spread,
  // such as `blurOnSubmit`, but not the caption, status, hiding or eye button below it. Without a
  // caption there is no icon either.
  return (
    <TextField
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={isNew ? "new-password" : "current-password"}
      blurOnSubmit={false}
      isRequired
      captionWidth="75%"
      {...field}
      caption={hint.caption}
      captionIconName={hint.caption ? (hint.icon ?? iconConstants.infoCircular) : undefined}
      status={hint.status}
      secureTextEntry={!isShown}
      accessoryRight={eye}
    />
  );
}

const styles = StyleSheet.create({ eye: { padding: 4 } });
