/*
 * Shows the FAQs of a product below a navigation bar. `FaqComponent` draws the bar in every state,
 * so the learner can go back during loading and after an error. `FaqContent` chooses between the
 * loading state, the error and the list from the record and the expectation passed in.
 */
import { StyleSheet, View } from "react-native";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import type { FaqRecord } from "@/courses";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { Faq } from "@/ui-mobile/product-page";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

export interface FaqComponentProps {
  courseFeatureData: {
    /**
     * Null or undefined means that no fetch has left a record yet.
     */
    currentFaqData?: FaqRecord | null;
    /** Whether the product has FAQs. If it has, a loading state is shown until the FAQs are in the store. */
    isFaqExpected: boolean;
  };
  courseFeatureCallbacks: { navigateBack: () => void };
}

function FaqContent({ courseFeatureData }: Pick<FaqComponentProps, "courseFeatureData">) {
  const { currentFaqData: record, isFaqExpected } = courseFeatureData;
  // A record's own status takes precedence. The expectation counts only without a record: it
  // separates FAQs still to come from a product that has none.
  if (record ? record.fetchStatus === fetchStatus.IN_PROGRESS : isFaqExpected)
    return <Loading useThemeBackground size="medium" status="primary" />;
  // Without a record, this is reached only if no FAQs are expected. The error is then shown
  // without a message of its own.
  if (!record || record.fetchStatus === fetchStatus.FAILED)
    return <ErrorComponent errorBody={record?.error?.errorMessage} refresh={retryOf(record?.error)} />;
  return (
    <View style={styles.list}>
      <Faq hideTitle titleCategory="label" currentFaqData={record} faqDataFetchStatus={record.fetchStatus} />
    </View>
  );
}

export function FaqComponent({ courseFeatureData, courseFeatureCallbacks }: FaqComponentProps) {
  const { t } = useTranslation("product");
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        responsive
        alignment="center"
        title={t("faqs")}
        titleTextTransform="none"
        navigationIcon="back"
        navigationAction={courseFeatureCallbacks.navigateBack}
      />
      <FaqContent courseFeatureData={courseFeatureData} />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, list: { flex: 1, padding: 16 } });
