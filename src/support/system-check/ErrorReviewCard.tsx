/*
 * Shows a failed check as a short alert, and the full advice in a full-screen modal on request.
 * Both views read the same ErrorCard, which holds translation keys and not texts, so the
 * translation happens here. The card owns the open state, and the modal gets a function to end it.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ErrorCard } from "./errorCards";

/**
 * Mounted only while the advice is open, which is why the modal is constantly visible. The icon in
 * the top bar, the button at the foot and the modal's own request to close all call the same
 * function.
 */
function Advice({ card, close }: { card: ErrorCard; close: () => void }) {
  const { t } = useTranslation("troubleShoot");
  return (
    <Modal visible isFullScreen onClose={close}>
      <Layout level="4" style={styles.page}>
        <TopNavBar
          title={t("diagnosisFailed")}
          alignment="center"
          navigationIcon="close"
          navigationAction={close}
        />
        <PageScroll column="form" contentContainerStyle={styles.body}>
          <Text category="h6">{t(card.heading)}</Text>
          <Text>{t(card.description)}</Text>
          {card.lines.map((line) => (
            <Text key={line}>{t(line)}</Text>
          ))}
        </PageScroll>
        <BottomScreenActionBar>
          <Button text={t("okayGotIt").toUpperCase()} onPress={close} />
        </BottomScreenActionBar>
      </Layout>
    </Modal>
  );
}

/** Explains why a check has failed. The solution can be expanded. */
export function ErrorReviewCard({ card }: { card: ErrorCard }) {
  const { t } = useTranslation("troubleShoot");
  const theme = useKittenTheme();
  // The state belongs to the card's place on the screen and not to one error. If another card
  // arrives while the advice is open, the modal stays open and shows the new texts; if the parent
  // removes the card, the modal goes with it.
  const [isOpen, setOpen] = useState(false);
  // These colours depend on the current theme, so they can't be part of the static styles below.
  const colours = {
    backgroundColor: theme["color-danger-transparent-100"],
    borderColor: theme["border-basic-color-2"],
  };
  return (
    <View role="alert" style={[styles.card, colours]}>
      <Text category="s1">{t(card.heading)}</Text>
      <Text category="p2">{t(card.description)}</Text>
      <Text role="button" category="s2" status="secondary" style={styles.link} onPress={() => setOpen(true)}>
        {t("knowMore")}
      </Text>
      {isOpen && <Advice card={card} close={() => setOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  card: { padding: 12, gap: 8, borderWidth: 1, borderRadius: 8 },
  link: { textDecorationLine: "underline", alignSelf: "flex-start", paddingVertical: 8 },
});
