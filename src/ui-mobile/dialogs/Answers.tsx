import { StyleSheet, View } from "react-native";
import { Divider } from "@/ui-mobile/loading";
import { Button } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

export interface AnswersProps {
  buttonPrimaryText: string;
  buttonSecondaryText: string;
  /** What was asked about. */
  primaryFunction: () => unknown;
  /** Keeps things as they are; it closes the modal after either answer. */
  secondaryFunction: () => unknown;
}

/** The plain button does it, the highlighted one keeps things as they are. */
export function Answers(props: AnswersProps) {
  const { sx } = useTheme();
  const button = [styles.button, sx({ margin: 1, borderRadius: 4 })];
  const confirm = () => {
    props.primaryFunction();
    props.secondaryFunction();
  };
  return (
    <>
      <Divider variant="full-bleed" />
      <View style={[styles.row, sx({ paddingRight: 3 })]}>
        <Button
          text={props.buttonPrimaryText.toUpperCase()}
          size="small"
          appearance="ghost"
          status="basic"
          style={button}
          onPress={confirm}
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
