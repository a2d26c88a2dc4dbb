/*
 * Lets a signed-in learner pick a kind of issue and opens the matching overlay above the choice.
 * `SupportTickets` holds which overlay is open and hands that state to `Help`, which is mounted
 * only during a session; without one, a prompt to sign in takes its place. `IssueChoice` turns a
 * press into "form" or "steps", and `Help` renders the ticket form or the troubleshooting steps
 * from that value. Continuing from the steps builds a ticket from the store and navigates to the
 * diagnosis screen.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { StatusIcon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { EmptyComponent } from "@/ui-mobile/states";
import { Card, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { TicketForm } from "../form/TicketForm";
import { goToSignIn, navigateToTroubleShoot } from "../navigation";
import { ticketOf } from "../ticketOf";
import { SupportTroubleShoot } from "../troubleshoot/SupportTroubleShoot";
import { useLegacySupport } from "../useLegacySupport";

interface IssueCardProps {
  title: string;
  /**
   * Each line is also its React key, so the lines of one card must differ.
   */
  lines: string[];
  onPress: () => void;
}

const IssueCard = ({ title, lines, onPress }: IssueCardProps) => (
  <Card onPress={onPress}>
    <View style={styles.card}>
      <View style={styles.words}>
        <Text category="s1">{title}</Text>
        {lines.map((line) => (
          <Text key={line} category="p2" appearance="hint">
            {line.trim()}
          </Text>
        ))}
      </View>
      <StatusIcon name={iconConstants.right} status="basic" />
    </View>
  </Card>
);

interface IssueChoiceProps {
  isLegacy: boolean;
  onTicket: () => void;
  onTechnicalIssue: () => void;
}

/**
 * A legacy school gets one card, which leads to the ticket form, so `onTechnicalIssue` is not used
 * there. Other schools get two cards, and the technical one leads to the steps first.
 */
function IssueChoice({ isLegacy, onTicket, onTechnicalIssue }: IssueChoiceProps) {
  const { t } = useTranslation("support");
  if (isLegacy) {
    // `as const` keeps the literal names, so that the translation keys built from them stay exact.
    // The five kinds are just lines of text on a single card, not separate choices.
    const kinds = ["lessonPlayer", "testPlayer", "payment", "loginIssue", "appCrash"] as const;
    const lines = kinds.map((kind) => t(`legacySupportIssues.${kind}`));
    return <IssueCard title={t("reportAnIssue")} lines={lines} onPress={onTicket} />;
  }
  return (
    <>
      <IssueCard
        title={t("technicalIssue")}
        lines={[t("technicalIssueDescription")]}
        onPress={onTechnicalIssue}
      />
      <IssueCard title={t("contentIssue")} lines={[t("contentIssueDescription")]} onPress={onTicket} />
    </>
  );
}

/**
 * One value instead of two flags, so the form and the steps can't be open together.
 */
type Opened = "form" | "steps" | undefined;

function Help({ open, setOpen }: { open: Opened; setOpen: (opened: Opened) => void }) {
  const app = useAppStore();
  const { t } = useTranslation("support");
  const isLegacy = useLegacySupport();
  // Both overlays are unmounted when the value is undefined, so whatever state they keep
  // themselves is lost on closing.
  const close = () => setOpen(undefined);
  return (
    <>
      <TopNavBar title={t(isLegacy ? "reportAnIssue" : "selectIssue")} navigationAction={navigateBack} />
      <PageScroll column="form" contentContainerStyle={styles.body}>
        <IssueChoice
          isLegacy={isLegacy}
          onTicket={() => setOpen("form")}
          onTechnicalIssue={() => setOpen("steps")}
        />
      </PageScroll>
      {open === "form" && <TicketForm close={close} />}
      {open === "steps" && (
        <SupportTroubleShoot close={close} onNext={() => navigateToTroubleShoot(ticketOf(app), true)} />
      )}
    </>
  );
}

/** Screen on which learners choose what kind of help they need. */
export function SupportTickets() {
  const { t } = useTranslation("support");
  const { sharedIsUserLoggedIn } = useStore("selectSharedIsUserLoggedIn");
  // This state outlives a sign-out, so that a form that was open when the session expired reappears after the next
  // sign-in.
  const [open, setOpen] = useState<Opened>();
  return (
    <Layout level="4" style={styles.page}>
      {sharedIsUserLoggedIn ? (
        <Help {...{ open, setOpen }} />
      ) : (
        <EmptyComponent title={t("signInTocontinue")} action={goToSignIn} />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  card: { flexDirection: "row", alignItems: "center", gap: 12 },
  words: { flex: 1, gap: 8 },
});
