/*
 * Shows the sentence about agreeing to the terms, with the name of the terms in a second colour.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";

interface TermsLineProps {
  /** Label of the button by which the learner agrees to the terms. */
  type: string;
  onPress: () => void;
}

export function TermsLine({ type, onPress }: TermsLineProps) {
  const { t } = useTranslation("account");
  // The inner text has no handler of its own: the outer one makes the whole sentence a single
  // link.
  return (
    <Text
      category="c1"
      appearance="hint"
      numberOfLines={2}
      role="link"
      suppressHighlighting
      onPress={onPress}
      style={styles.line}
    >
      {t("termsAndCondition", { type })}
      <Text category="c1" status="secondary">
        {t("terms_and_conditions")}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({ line: { textAlign: "center" } });
