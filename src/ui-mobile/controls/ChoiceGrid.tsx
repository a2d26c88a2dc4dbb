/*
 * Draws a list of choices as buttons that wrap into rows. Which choice is selected or allowed is
 * decided by the caller, and a press only reports the number of its choice.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { cellStyles } from "./calendarStyles";

export interface Choice {
  /**
   * Reported when the choice is pressed. It is also the React key, so it must be unique within the
   * grid.
   */
  value: number;
  label: string;
  isSelected: boolean;
  /**
   * If false, the button is disabled and can't report its value.
   */
  isAllowed: boolean;
}

function ChoiceCell({ choice, onChoose }: { choice: Choice; onChoose: (value: number) => void }) {
  // The styles ask whether the cell is disabled, so `isAllowed` is negated here, as it is for the
  // button below.
  const styles = cellStyles(useKittenTheme(), choice.isSelected, false, !choice.isAllowed);
  return (
    <Pressable
      role="button"
      // Phones read `aria-selected`, browsers read `aria-pressed`.
      aria-selected={choice.isSelected}
      aria-pressed={choice.isSelected}
      disabled={!choice.isAllowed}
      style={(state) => [styles.choice, feedbackOf(state)]}
      onPress={() => onChoose(choice.value)}
    >
      <Text category="p2" style={styles.label}>
        {choice.label}
      </Text>
    </Pressable>
  );
}

/** Months or years to choose from. */
export const ChoiceGrid = ({
  choices,
  onChoose,
}: {
  choices: Choice[];
  onChoose: (value: number) => void;
}) => (
  <View style={styles.grid}>
    {choices.map((choice) => (
      <ChoiceCell key={choice.value} choice={choice} onChoose={onChoose} />
    ))}
  </View>
);

const styles = StyleSheet.create({ grid: { flexDirection: "row", flexWrap: "wrap" } });
