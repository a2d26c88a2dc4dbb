/*
 * Shows an explanation that has text but no playable slides, under a bar with a title and a back
 * button. The bar's button uses the callback from the props, while the device's back key is
 * handled by the component that wraps this one.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { useKittenTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { DescriptiveAnswerExplanation, TEXT_GROUND } from "./DescriptiveAnswerExplanation";

interface WrittenExplanationProps {
  text: string;
  onGoBack: () => void;
}

/** Shows the text that explains a test answer. */
export function WrittenExplanation({ text, onGoBack }: WrittenExplanationProps) {
  const { t } = useTranslation("testPlayer");
  // The bar takes the same colour as the text's background, so both look like one surface.
  const colors = useKittenTheme();
  return (
    <Layout level="4" style={styles.fill}>
      <TopNavBar
        title={t("AnswerExplanation")}
        alignment="center"
        navigationIcon="back"
        navigationAction={onGoBack}
        color={colors[TEXT_GROUND]}
        responsive
      />
      <DescriptiveAnswerExplanation text={text} />
    </Layout>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
