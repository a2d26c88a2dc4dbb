/*
 * Draws a single toast or snackbar, with an optional button. The look is built from the theme and
 * then overridden by the message's own options. The box doesn't hide itself: it calls `onHide`,
 * and the owner removes the message.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { FadeIn } from "./FadeIn";
import type { Message, MessageOptions } from "./messageStore";

/** The default look of toasts and snackbars. Callers can override parts of it. */
function useMessageLook() {
  const colors = useKittenTheme();
  const { theme, sx } = useTheme();
  return {
    backgroundColor: colors["background-alternative-color-1"],
    opacity: 1,
    textColor: colors["text-alternate-color"],
    containerStyle: sx({
      padding: 3,
      borderRadius: theme.snackbar?.borderRadius ?? 2,
      borderWidth: theme.snackbar?.borderWidth ?? 1,
      width: "90%",
    }),
    textStyle: { fontSize: 12, textAlign: "left" },
  } satisfies MessageOptions;
}

interface MessageBoxProps {
  message: Message;
  onHide: () => void;
}

export function MessageBox({ message: { text, options, button }, onHide }: MessageBoxProps) {
  // The merge is shallow, so a caller's `containerStyle` replaces the default one completely. With
  // `{ margin: 4 }`, for example, the default padding, border and 90% width are gone.
  const { backgroundColor, opacity, textColor: color, ...look } = { ...useMessageLook(), ...options };
  // The message is hidden before the action runs, so it is already dismissed if the action shows
  // another one.
  const act = () => {
    onHide();
    button.buttonAction?.();
  };
  // Only an explicit `false` turns the fade off; a missing option keeps it.
  const Frame = options.animation === false ? View : FadeIn;
  // If nothing in the box can be pressed, presses go through to the page below. With `hideOnPress:
  // false` and a button, the frame still takes presses, but only the button reacts.
  const takesPresses = options.hideOnPress !== false || Boolean(button.buttonText);
  return (
    <Frame
      role="status"
      aria-live="polite"
      pointerEvents={takesPresses ? "auto" : "none"}
      style={layout.frame}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={options.hideOnPress === false ? undefined : onHide}
        style={[
          layout.box,
          options.shadow && layout.shadow,
          !button.showButtonAtBottom && layout.row,
          { backgroundColor, opacity },
          look.containerStyle,
        ]}
      >
        <Text category="p2" style={[layout.text, { color }, look.textStyle]}>
          {text}
        </Text>
        {button.buttonText ? (
          <Button
            appearance="ghost"
            status="control"
            size="small"
            textStyle={[layout.action, { color }]}
            onPress={act}
          >
            {button.buttonText}
          </Button>
        ) : null}
      </Pressable>
    </Frame>
  );
}

const layout = StyleSheet.create({
  frame: { alignItems: "center", alignSelf: "stretch" },
  box: { maxWidth: 480, borderColor: "transparent" },
  shadow: { boxShadow: "0 4px 16px rgba(16, 20, 38, 0.24)" },
  text: { flexShrink: 1 },
  action: { textDecorationLine: "underline" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
