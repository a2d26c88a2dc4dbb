/*
 * Lists the learner's invoices and opens the chosen one in a viewer on top of the list. The store
 * supplies the invoices together with the status and error message of the settings request, and
 * the status selects the list, an error page or a loading indicator. Pressing a row's button
 * stores that invoice in `viewed`, which mounts `InvoiceViewer`, and closing the viewer clears it
 * again.
 */
import { Fragment, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Divider, Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { Invoice } from "../models";
import { InvoiceViewer } from "./InvoiceViewer";

interface InvoiceListProps {
  invoices: Invoice[];
  view: (invoice: Invoice) => void;
}

/**
 * An empty list gets its own message here, and the caller renders this component only after a
 * successful request, so "no invoices" never appears while they are still loading or after a
 * failure.
 */
function InvoiceList({ invoices, view }: InvoiceListProps) {
  const { t } = useTranslation("account");
  if (invoices.length === 0) return <EmptyComponent title={t("noInvoices")} />;
  return (
    <PageScroll column="form">
      {invoices.map((invoice, index) => (
        // The index is the key, because a product can have several invoices, and the list can contain the same document
        // twice.
        // biome-ignore lint/suspicious/noArrayIndexKey: the list is only ever replaced
        <Fragment key={index}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.title}>
              {invoice.courseTitle}
            </Text>
            <Button size="small" appearance="ghost" text={t("view")} onPress={() => view(invoice)} />
          </View>
          <Divider variant="full-bleed" />
        </Fragment>
      ))}
    </PageScroll>
  );
}

export function Invoices() {
  const { t } = useTranslation("account");
  const store = useStore(
    "selectSettingsApiStatus",
    "selectSettingsErrorMessage",
    "selectInvoices",
    "doFetchInvoices",
  );
  // This is the status of the settings request, not one kept for invoices alone. After a failure,
  // `doFetchInvoices` serves as the retry.
  const { settingsApiStatus: status } = store;
  // Undefined means that no viewer is open. The invoice itself is kept rather than its index, so
  // an open viewer keeps its document even if the list is replaced meanwhile.
  const [viewed, setViewed] = useState<Invoice>();
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("myInvoices")} navigationAction={navigateBack} />
      {status === fetchStatus.FAILED ? (
        <ErrorComponent errorBody={store.settingsErrorMessage} refresh={store.doFetchInvoices} />
      ) : status === fetchStatus.SUCCESS ? (
        <InvoiceList invoices={store.invoices} view={setViewed} />
      ) : (
        <Loading size="small" status="primary" useThemeBackground />
      )}
      {viewed && <InvoiceViewer invoice={viewed} close={() => setViewed(undefined)} />}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingLeft: 16,
    paddingRight: 4,
    minHeight: 56,
  },
  title: { flex: 1 },
});
