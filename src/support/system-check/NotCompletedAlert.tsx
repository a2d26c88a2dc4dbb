/*
 * Shows a panel at the foot of the screen with instructions for playing the test videos. It has no
 * state of its own: the parent mounts it to open it, and the icon, the button and a press on the
 * backdrop call the same function to have it removed.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { InColumn, PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

/** Tells the learner which steps must be completed before support can help. */
export function NotCompletedAlert({ close }: { close: () => void }) {
  const { t } = useTranslation("troubleShoot");
  return (
    <Modal visible isAtFoot onClose={close} onBackdropPress={close}>
      <Layout level="4" style={styles.panel}>
        <TopNavBar
          title={t("diagnosisNotCompleted")}
          alignment="center"
          navigationIcon="close"
          navigationAction={close}
        />
        <PageScroll column="form" contentContainerStyle={styles.body}>
          <Text category="h6" status="error">
            {t("systemDiagnosisNotCompleted")}
          </Text>
          <Text>{t("playBothVideos")}</Text>
          <Text>{t("playVideoInstructions.step1")}</Text>
          <Text>{t("playVideoInstructions.step3")}</Text>
        </PageScroll>
        <InColumn column="form" style={styles.foot}>
          <Button size="large" text={t("okayGotIt")} onPress={close} />
        </InColumn>
      </Layout>
    </Modal>
  );
}

/**
 * The height is relative to the container, with a lower limit for small screens. In a container
 * 500 high, 55% would be 275, so minHeight raises the panel to 320; at 800 it is 440.
 */
const styles = StyleSheet.create({
  panel: { height: "55%", minHeight: 320, maxHeight: "100%" },
  body: { padding: 16, gap: 12 },
  foot: { padding: 16 },
});
