/*
 * Renders the buttons of an illustration page, either as one inline button or as a bottom bar.
 * Both take the same props, but the inline button reads only the primary text and action. Missing
 * texts become empty strings, and a press without an action does nothing.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface IllustrationActionsProps {
  primaryButtonText?: string;
  primaryButtonAction?: () => void;
  /**
   * Read only by the bar. The inline button is shown whenever it is rendered.
   */
  showPrimaryButton?: boolean;
  secondaryButtonText?: string;
  secondaryButtonAction?: () => void;
  showSecondaryButton?: boolean;
}

/** A single button below an illustration and its message. */
export function InlineAction({ primaryButtonText = "", primaryButtonAction }: IllustrationActionsProps) {
  const { sx } = useTheme();
  const style = sx({ margin: 8, borderRadius: "mediumComponent", width: "100%", maxWidth: 18 });
  // The arrow function drops the press event, so the action is called without arguments.
  return (
    <Button size="medium" style={[style, styles.centred]} onPress={() => primaryButtonAction?.()}>
      {primaryButtonText}
    </Button>
  );
}

/** A bar at the bottom with up to two buttons. If they don't fit side by side, one button is below the other. */
export function ActionFoot(props: IllustrationActionsProps) {
  const { sx } = useTheme();
  const borderTopColor = useKittenTheme()["color-basic-transparent-active"];
  const { secondaryButtonText = "", primaryButtonText = "" } = props;
  // Shared by both buttons. `flexShrink` lets a button with a long text become narrower instead of
  // overflowing the bar.
  const button = [sx({ borderRadius: 6 }), styles.button];
  // The secondary button comes first, so it is before the primary one in a row and above it when
  // the bar wraps.
  return (
    <View style={[styles.foot, sx({ minHeight: 7, padding: 2, borderTopWidth: 1 }), { borderTopColor }]}>
      {props.showSecondaryButton && (
        <Button
          size="small"
          status="basic"
          appearance="ghost"
          style={button}
          onPress={() => props.secondaryButtonAction?.()}
        >
          {secondaryButtonText.toUpperCase()}
        </Button>
      )}
      {props.showPrimaryButton && (
        <Button size="small" status="success" style={button} onPress={() => props.primaryButtonAction?.()}>
          {primaryButtonText.toUpperCase()}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: "center" },
  foot: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 8,
  },
  button: { flexShrink: 1 },
});
