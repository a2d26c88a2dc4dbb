/*
 * Renders one alert request as a dialog above a dimmed page. Each way of closing it goes through
 * `onClose`, which also receives the action to run, so the dialog itself never runs an action. The
 * owner can therefore remove the request first and run the action afterwards.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import type { AlertButton, AlertRequest } from "@/platform/alerts";
import { Layer } from "@/ui-mobile/controls";
import { Button, Text } from "@/ui-mobile/text";
import { Backdrop } from "./Backdrop";
import { FadeIn } from "./FadeIn";
import { useDialogStyles } from "./useDialogStyles";

/**
 * Maps a button's style to its look. A button without a style uses `default`.
 */
const looks = {
  cancel: { appearance: "ghost", status: "basic" },
  destructive: { appearance: "filled", status: "error" },
  default: { appearance: "filled", status: "primary" },
} as const;

interface AlertDialogProps {
  request: AlertRequest;
  /** Closes the dialog. `then` is the action that the learner chose. */
  onClose: (then?: () => void) => void;
}

/** A dialog with a question or a notice. The learner must close it before using the rest of the app. */
export function AlertDialog({ request, onClose }: AlertDialogProps) {
  const { title, text, cancelable, onDismiss } = request;
  // A request without buttons still needs a way out. The added "OK" has no action, so pressing it
  // just closes the dialog.
  const buttons: AlertButton[] = request.buttons.length ? request.buttons : [{ text: "OK" }];
  // If the request isn't cancelable, this stays undefined. The layer and the backdrop then have no
  // handler, and only the buttons close the dialog.
  const dismiss = cancelable ? () => onClose(onDismiss) : undefined;
  return (
    <Layer aria-label={title} onClose={dismiss}>
      <FadeIn pointerEvents="box-none" style={styles.centre}>
        <View role="alertdialog" aria-label={title} style={useDialogStyles().dialog}>
          {title ? <Text category="h6">{title}</Text> : null}
          {text ? (
            // Long text scrolls, so that the buttons stay visible.
            <ScrollView style={styles.text}>
              <Text>{text}</Text>
            </ScrollView>
          ) : null}
          <View style={styles.buttons}>
            {buttons.map((button) => (
              <Button
                key={button.text}
                {...looks[button.style ?? "default"]}
                onPress={() => onClose(button.onPress)}
              >
                {button.text ?? "OK"}
              </Button>
            ))}
          </View>
        </View>
      </FadeIn>
      <Backdrop onPress={dismiss} />
    </Layer>
  );
}

/**
 * `zIndex` keeps the dialog in front of the backdrop, which is rendered after it. `flexShrink`
 * lets long text give up height to the buttons.
 */
const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, zIndex: 1 },
  text: { marginTop: 8, flexGrow: 0, flexShrink: 1 },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-end", gap: 8, marginTop: 20 },
});
