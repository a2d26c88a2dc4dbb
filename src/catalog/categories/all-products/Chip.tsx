/*
 * Draws one option as a rounded button with the checkbox role. It keeps no state, so its look
 * changes only when the parent passes a new `isChosen`.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/ui-mobile/text";

interface ChipProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

export const Chip = ({ label, isChosen, onPress }: ChipProps) => (
  <Button
    role="checkbox"
    aria-checked={isChosen}
    size="small"
    appearance={isChosen ? "filled" : "outline"}
    style={styles.chip}
    onPress={onPress}
  >
    {label}
  </Button>
);

const styles = StyleSheet.create({ chip: { borderRadius: 20 } });
