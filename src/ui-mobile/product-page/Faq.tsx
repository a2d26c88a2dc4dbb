/*
 * Shows questions with their answers as a numbered, scrolling list. The fetch status is checked
 * before the list is drawn: loading shows a spinner, while a failure or an empty list shows
 * nothing at all, not even the title.
 */
import { StyleSheet, View } from "react-native";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Loading } from "@/ui-mobile/loading";
import { Text, type TextProps } from "@/ui-mobile/text";

export interface FaqProps {
  currentFaqData?: { faqData?: { question: string; answer: string }[] } | null;
  faqDataFetchStatus?: FetchStatus;
  titleCategory?: TextProps["category"];
  hideTitle?: boolean;
}

export function Faq({ currentFaqData, faqDataFetchStatus, titleCategory = "h5", hideTitle }: FaqProps) {
  const { t } = useTranslation("common");
  const entries = currentFaqData?.faqData ?? [];
  // This check must come before the one for an empty list, or the first load would show nothing in
  // place of the spinner. It also hides entries that are already there during another load.
  if (faqDataFetchStatus === fetchStatus.IN_PROGRESS) return <Loading size="medium" status="primary" />;
  // A missing status passes both checks, so entries given without one are shown.
  if (faqDataFetchStatus === fetchStatus.FAILED || !entries.length) return null;
  return (
    <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {!hideTitle && (
        <Text category={titleCategory} role="heading" style={titleCategory === "label" && styles.small}>
          {t("frequentlyAskedQuestions")}
        </Text>
      )}
      {entries.map(({ question, answer }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the entries have no ids
        <View key={index} style={styles.entry}>
          <Text category="s1" style={styles.number}>{`${index + 1}.`}</Text>
          <View style={styles.texts}>
            <Text category="s1">{question}</Text>
            <Text>{answer}</Text>
          </View>
        </View>
      ))}
    </PageScroll>
  );
}

/**
 * The minimum width lines up the questions as long as their numbers fit into it.
 */
const styles = StyleSheet.create({
  list: { gap: 20 },
  small: { textTransform: "uppercase" },
  entry: { flexDirection: "row", gap: 8 },
  number: { minWidth: 20 },
  texts: { flex: 1, gap: 4 },
});
