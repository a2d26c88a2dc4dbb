import { StyleSheet, View } from "react-native";
import { useSending } from "@/ui-mobile/calls";
import { Divider } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

export interface AnswersProps {
  buttonPrimaryText: string;
  buttonSecondaryText: string;
  /**
   * Runs the confirmed action. The dialog stays open until the action has succeeded. If it fails, the dialog shows the
   * error message.
   */
  primaryFunction: () => unknown;
  /** Closes the dialog. Called when the learner cancels, and after the action has succeeded. */
  secondaryFunction: () => unknown;
}

/** The buttons of a confirmation dialog: one runs the action, such as a deletion, the other cancels. */
export function Answers(props: AnswersProps) {
  const { sx } = useTheme();
  const button = [styles.button, sx({ margin: 1, borderRadius: 4 })];
  const doing = useSending(async () => (await props.primaryFunction()) as undefined, props.secondaryFunction);
  return (
    <>
      <Divider variant="full-bleed" />
      {doing.refusal ? (
        <Text role="alert" category="c1" status="error" style={sx({ px: 4, paddingTop: 2 })}>
          {doing.refusal}
        </Text>
      ) : null}
      <View style={[styles.row, sx({ paddingRight: 3 })]}>
        <Button
          text={props.buttonPrimaryText.toUpperCase()}
          size="small"
          appearance="ghost"
          status="basic"
          style={button}
          disabled={doing.isSending}
          onPress={() => doing.submit()}
        />
        <Button
          text={props.buttonSecondaryText.toUpperCase()}
          size="small"
          status="success"
          style={button}
          onPress={() => props.secondaryFunction()}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-end" },
  button: { flexShrink: 1 },
});
