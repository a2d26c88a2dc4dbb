import { Pressable, StyleSheet, View } from "react-native";
import { Button, Text } from "@/ui-mobile/controls";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { FadeIn } from "./FadeIn";
import type { Message } from "./messageStore";

const stylesOf = perTheme((theme) => ({
  box: {
    maxWidth: 480,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    borderColor: "transparent",
    backgroundColor: theme["background-alternative-color-1"],
  },
  shadow: { boxShadow: "0 4px 16px rgba(16, 20, 38, 0.24)" },
  text: { color: theme["text-alternate-color"], flexShrink: 1 },
  action: { color: theme["text-alternate-color"], textDecorationLine: "underline" },
}));

interface MessageBoxProps {
  message: Message;
  onHide: () => void;
}

export function MessageBox({ message: { text, options, button }, onHide }: MessageBoxProps) {
  const styles = stylesOf(useKittenTheme());
  const { backgroundColor, opacity = 1, textColor } = options;
  const act = () => {
    onHide();
    button.buttonAction?.();
  };
  const Frame = options.animation === false ? View : FadeIn;
  return (
    <Frame role="status" aria-live="polite" style={layout.frame}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={options.hideOnPress === false ? undefined : onHide}
        style={[
          styles.box,
          options.shadow !== false && styles.shadow,
          !button.showButtonAtBottom && layout.row,
          backgroundColor ? { backgroundColor } : undefined,
          { opacity },
          options.containerStyle,
        ]}
      >
        <Text
          category="p2"
          style={[styles.text, textColor ? { color: textColor } : undefined, options.textStyle]}
        >
          {text}
        </Text>
        {button.buttonText ? (
          <Button appearance="ghost" status="control" size="small" textStyle={styles.action} onPress={act}>
            {button.buttonText}
          </Button>
        ) : null}
      </Pressable>
    </Frame>
  );
}

const layout = StyleSheet.create({
  frame: { alignItems: "center", alignSelf: "stretch" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
