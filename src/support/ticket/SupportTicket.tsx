/*
 * Shows a support ticket with its replies and a field for an answer. Body reads the store and
 * chooses between an error, a loading view and the ticket; the first fetch isn't started here, but
 * the error view can repeat it. Answers go from the field through the screen to the store. The
 * field stands outside Body, so it is present even while the ticket is loading or has failed to
 * load.
 */
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { SupportStates } from "@/core/enums";
import { showToast } from "@/core/services";
import type { SentNote } from "@/core/storage";
import { useAppStore, useStore } from "@/core/store";
import { builtKey, useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { Divider, Loading } from "@/ui-mobile/loading";
import { AccordInfo, ErrorComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { CurrentTicketDetails, TicketDetails } from "../models";
import { DetailsCard } from "./DetailsCard";
import { TextWithSend } from "./TextWithSend";
import { TicketReplies } from "./TicketReplies";

/** Returns a function that translates the server's codes. For codes without a translation it returns an empty text. */
function useWordOf() {
  const { t } = useTranslation("support");
  return (table: "deviceType" | "ticketStatus", code: number) => {
    // A missing translation is recognised by the key coming back unchanged. Code 13 asks for
    // "ticketStatus.13"; if the result is that same text, the learner sees an empty text instead
    // of the key.
    const key = `${table}.${code}`;
    const word = t(builtKey(key));
    return word === key ? "" : word;
  };
}

function MoreInfo({ ticket }: { ticket: TicketDetails }) {
  const { t } = useTranslation("support");
  const wordOf = useWordOf();
  // The filter drops rows without a value. This includes the device if its code has no
  // translation, because wordOf returns an empty text for it.
  const rows = [
    [t("email"), ticket.email],
    [t("mobile"), ticket.mobileNum],
    [t("profile.device"), wordOf("deviceType", ticket.deviceType)],
  ].filter(([, value]) => value);
  return (
    <AccordInfo heading={t("common.additionalInfo")}>
      <View style={styles.rows}>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text category="p2" appearance="hint">
              {label}
            </Text>
            <Text category="p2" style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </AccordInfo>
  );
}

/**
 * Expects a loaded ticket, which Body ensures. With "handled", a tap on a pressable element works
 * at once while the keyboard is open, and a tap elsewhere closes the keyboard.
 */
function Ticket({ ticketDetails: ticket, ticketReplies }: CurrentTicketDetails) {
  const wordOf = useWordOf();
  return (
    <PageScroll style={styles.fill} contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
      <DetailsCard title={ticket.title} lastUpdate={ticket.updatedAt} text={ticket.description}>
        <Text category="s2" status="primary">
          {wordOf("ticketStatus", ticket.status)}
        </Text>
      </DetailsCard>
      <MoreInfo ticket={ticket} />
      <Divider variant="full-bleed" />
      <TicketReplies ticketReplies={ticketReplies} />
    </PageScroll>
  );
}

function Body() {
  const app = useAppStore();
  const { t } = useTranslation("support");
  // The fields of the result are named after the selectors without their prefix:
  // "selectSupportState" gives supportState. A field read below needs its selector in this list.
  const store = useStore(
    "selectSupportState",
    "selectSupportApiStatus",
    "selectSupportErrorMessage",
    "selectCurrentTicketDetails",
  );
  // The API status counts only while a ticket is being viewed. A failure that is recorded in
  // another state therefore doesn't replace the ticket with an error.
  const status = store.supportState === SupportStates.VIEWING_TICKET && store.supportApiStatus;
  // Must come before the test for a ticket. After a failed first load there is no ticket, and the
  // loading view would stay for good.
  if (status === fetchStatus.FAILED) {
    // The id is read when the button is pressed, so the ticket that is current at that moment is
    // fetched. The promise can be dropped, because the outcome arrives through the store.
    const fetchAgain = () => void app.doFetchCurrentTicketDetils(app.selectCurrentTicketId());
    return <ErrorComponent errorBody={store.supportErrorMessage} refresh={fetchAgain} />;
  }
  if (!store.currentTicketDetails) return <Loading message={t("loadingMessages.pleaseWait")} />;
  return <Ticket {...store.currentTicketDetails} />;
}

export function SupportTicket() {
  const app = useAppStore();
  const { t } = useTranslation("support");
  const { currentTicketId } = useStore("selectCurrentTicketId");
  // Resolves to undefined after success and to the refusal otherwise. The refusal is returned as
  // well as shown, because the form in TextWithSend needs the outcome of the call.
  const reply = async (text: string, note: SentNote) => {
    const refusal = await app.doReplyToTicket(currentTicketId, text, note);
    if (refusal) showToast(t("supports.postReplyFailed"));
    return refusal;
  };
  // The key of TextWithSend makes React build a new field when the ticket changes. Without it,
  // text typed for one ticket would still stand in the field of the next. The id in draftKey
  // separates the stored drafts in the same way.
  return (
    <Layout level="4" style={styles.fill}>
      <TopNavBar title={t("supports.heading")} navigationAction={navigateBack} />
      <KeyboardFrame>
        <View style={styles.fill}>
          <Body />
        </View>
        <BottomScreenActionBar stacked column="text">
          <TextWithSend
            key={currentTicketId}
            draftKey={`supportData:draft:${currentTicketId}`}
            onSend={reply}
          />
        </BottomScreenActionBar>
      </KeyboardFrame>
    </Layout>
  );
}

/**
 * The value may shrink, so a long email address wraps instead of pushing its label out of the row.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { padding: 16, gap: 16 },
  rows: { gap: 8 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
  value: { flexShrink: 1, textAlign: "right" },
});
