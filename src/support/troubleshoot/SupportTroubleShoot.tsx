/*
 * Shows the troubleshooting steps in a full-screen modal, with a button to go on if they didn't
 * help. The remaining seconds come from the stored countdown and hold the button back only if
 * `hasTimeout` is set. Closing leaves the countdown as it is, while going on resets it.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { restartCountdown, useStepsWait } from "./countdown";

interface SupportTroubleShootProps {
  close: () => void;
  /** Called when the learner continues because the steps didn't help. */
  onNext: () => void;
  /** Disables the "Next" button until a countdown has ended, so that the learner has time to follow the steps. */
  hasTimeout?: boolean;
}

/**
 * The numbers complete the translation keys, so each needs a matching `tsMobileStep` text. Step 6
 * is set in a different text style from the others.
 */
const steps = [1, 2, 3, 4, 5, 6] as const;

/** Steps that a learner can try before reporting a technical issue. */
export function SupportTroubleShoot({ close, onNext, hasTimeout = false }: SupportTroubleShootProps) {
  const { t } = useTranslation("player");
  // Hooks can't be called conditionally, so this runs without `hasTimeout` too. If the steps are
  // closed 30 seconds into the countdown and opened 20 seconds later, it shows 120 - 50 = 70.
  const seconds = useStepsWait();
  // The stored start is cleared first, so the next opening counts from 120 again. The modal is
  // closed before `onNext` navigates, so it isn't still open when the learner comes back.
  const goOn = () => {
    restartCountdown();
    close();
    onNext();
  };
  return (
    <Modal visible isFullScreen onClose={close}>
      <Layout level="4" style={styles.page}>
        <TopNavBar
          title={t("troubleShoot.troubleshoot").toUpperCase()}
          alignment="center"
          navigationIcon="close"
          navigationAction={close}
          bottomShadow
        />
        <PageScroll column="form" contentContainerStyle={styles.body}>
          <Text>{t("troubleShoot.troubleShootInstructionNoretries")}</Text>
          {hasTimeout && <Text status="error">{t("troubleShoot.troubleShootRetryTiming", { seconds })}</Text>}
          <Text category="label" role="heading">
            {t("troubleShoot.troubleshootSteps").toUpperCase()}
          </Text>
          {steps.map((step) => (
            <Text key={step} category={step === 6 ? "s1" : "p1"}>
              {t(`troubleShoot.tsMobileStep${step}`)}
            </Text>
          ))}
        </PageScroll>
        <BottomScreenActionBar stacked>
          <Button text={t("next").toUpperCase()} disabled={hasTimeout && seconds > 0} onPress={goOn} />
        </BottomScreenActionBar>
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
});
