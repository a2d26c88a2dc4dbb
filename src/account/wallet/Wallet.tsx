/*
 * Renders the wallet page from one store subscription. Wallet reads the fetch status, the step the
 * load has reached and both results, then chooses between an error with a retry, the content and a
 * spinner. Once the content is shown, the balances go to WalletDetails and the log goes to
 * Transactions, which renders one row for each entry. The components hold no state of their own,
 * so what is visible follows from the store alone.
 */
import { StyleSheet, View } from "react-native";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import { WalletBundleStates, WalletTransactionEvents, WalletTransactionTypes } from "@/core/enums";
import { useStore } from "@/core/store";
import { formatDate } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { CardBase } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import type { WalletData, WalletTransaction, WalletTransactions } from "../models";

function WalletDetails({ wallet }: { wallet: Partial<WalletData> }) {
  const { t } = useTranslation("invite");
  // `as const` keeps the captions and statuses as literal types instead of plain strings, so the
  // translation keys and text statuses stay checked by the compiler.
  const cards = [
    { caption: "availableBalance", credits: wallet.creditsAvailable, status: "success" },
    { caption: "creditsUsed", credits: wallet.creditsUsed, status: "error" },
    { caption: "creditsEarned", credits: wallet.creditsEarned, status: "basic" },
  ] as const;
  // The wallet is partial, so a balance that hasn't arrived is displayed as 0, just like a real
  // balance of 0.
  return (
    <View style={styles.cards}>
      {cards.map(({ caption, credits, status }) => (
        <CardBase key={caption} containerStyle={styles.frame} style={styles.card}>
          <Text category="h6" status={status}>
            {credits ?? 0}
          </Text>
          <Text category="c2" appearance="hint" style={styles.caption}>
            {t(caption).toLocaleUpperCase()}
          </Text>
        </CardBase>
      ))}
    </View>
  );
}

function useEventText(event: number): string {
  const { t } = useTranslation("invite");
  // Looks up the event's name by its number. The cast to 1 only satisfies the compiler; at run
  // time any number can arrive, and one without a name falls back to the general "transaction"
  // text.
  const name = WalletTransactionEvents[event as 1];
  return name ? t(`transactionEvents.${name}` as "transactionEvents.ADMIN_CREDIT") : t("transaction");
}

function Transaction({ transaction }: { transaction: WalletTransaction }) {
  const { transactionType, transactionEvent, amount, createdAt } = transaction;
  // The sign comes from the type and not from the amount: 20 is shown as "+ 20" for a credit and
  // as "- 20" for every other type.
  const isCredit = transactionType === WalletTransactionTypes.CREDIT_TYPE;
  // useEventText is a hook even though it is called inside the JSX, so that call must stay
  // unconditional.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text category="s2">{useEventText(transactionEvent)}</Text>
        <Text category="c1" appearance="hint">
          {formatDate(createdAt, "MMM D, YYYY h:mm A")}
        </Text>
      </View>
      <Text category="s1" status={isCredit ? "success" : "error"}>
        {`${isCredit ? "+" : "-"} ${amount}`}
      </Text>
    </View>
  );
}

function Transactions({ log }: { log: Partial<WalletTransactions> }) {
  const { t } = useTranslation("invite");
  // These defaults replace undefined only, which is why the heading has its own fallback for a
  // null count. The count comes from the summary and not from the length of the list, so it can
  // differ from the number of rows.
  const { allTransactions = [], totalMatchedRecords = 0 } = log;
  return (
    <>
      <Text category="h6" role="heading">{`${t("transactionLogs")} (${totalMatchedRecords ?? 0})`}</Text>
      {allTransactions.length === 0 && <EmptyComponent title={t("account:noTransactions")} />}
      {allTransactions.map((transaction) => (
        <Transaction key={transaction.transactionId} transaction={transaction} />
      ))}
    </>
  );
}

export function Wallet() {
  const { t } = useTranslation("invite");
  const store = useStore(
    "selectWalletDataSummary",
    "selectWalletTransactions",
    "selectWalletFetchStatus",
    "selectWalletBundleState",
    "selectWalletBundleError",
  );
  const { walletFetchStatus: status, walletBundleState: step, walletBundleError } = store;
  // Status and step must be checked together: success at another step doesn't mean that the
  // transactions have been fetched.
  const isComplete =
    status === fetchStatus.SUCCESS && step === WalletBundleStates.FETCHING_WALLET_TRANSACTIONS;
  // Failure is tested first, so it shows the error whatever the step. Each remaining combination,
  // including a load that hasn't begun, shows the spinner.
  return (
    <Layout level="4" style={styles.page}>
      <GeneralNav title={t("yourWallet")} backClicked={() => navigateBack()} hasBottomShadow />
      {status === fetchStatus.FAILED ? (
        <ErrorComponent errorBody={walletBundleError?.errorMessage} refresh={retryOf(walletBundleError)} />
      ) : isComplete ? (
        <PageScroll contentContainerStyle={styles.body}>
          <WalletDetails wallet={store.walletDataSummary} />
          <Transactions log={store.walletTransactions} />
        </PageScroll>
      ) : (
        <Loading size="small" status="primary" />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  cards: { flexDirection: "row", gap: 8 },
  frame: { flex: 1 },
  card: { flex: 1, paddingHorizontal: 4, paddingVertical: 12, gap: 4, alignItems: "center" },
  caption: { textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  words: { flex: 1, gap: 2 },
});
