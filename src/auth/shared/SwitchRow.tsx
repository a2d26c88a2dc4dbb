import { Pressable, StyleSheet } from "react-native";
import { Button, type Status, Text } from "@/ui-mobile/text";

interface SwitchRowProps {
  question: string;
  answer: string;
  onPress: () => void;
  questionStatus?: Status;
  answerStatus?: Status;
}

/**
 * A row such as "Already have an account? SIGN IN". The whole row can be tapped, but only the button gets the
 * keyboard focus.
 */
export const SwitchRow = ({ question, answer, onPress, questionStatus, answerStatus }: SwitchRowProps) => (
  <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={onPress}>
    <Text category="p2" status={questionStatus}>
      {question}
    </Text>
    <Button size="small" appearance="ghost" status={answerStatus} onPress={onPress}>
      {answer}
    </Button>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", minHeight: 44 },
});
