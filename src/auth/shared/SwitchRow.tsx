import { Pressable, StyleSheet } from "react-native";
import { Button, type Status, Text } from "@/ui-mobile/text";

interface SwitchRowProps {
  question: string;
  answer: string;
  onPress: () => void;
  questionStatus?: Status;
  answerStatus?: Status;
}

/** "Already have an account? SIGN IN": a finger may hit either half, the keyboard stops at the button alone. */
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
