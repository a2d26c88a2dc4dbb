/*
 * Puts the secure exam mode between a page and its test. The hook `useSecureTest` starts the setup
 * on mount and reports its state. `SecureTest` turns that state into a loading message, a notice
 * or the test itself.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { useSecureTest } from "./useSecureTest";

const Notice = ({ text }: { text: string }) => (
  <Layout level="4" style={styles.notice}>
    <Text style={styles.text}>{text}</Text>
  </Layout>
);

/**
 * Shows the test only after the phone has been muted and the app pinned. Hides the test when the learner leaves the
 * app.
 */
export function SecureTest({ children }: { children: ReactNode }) {
  const { t } = useTranslation("testPlayer");
  const { setupState, isExited } = useSecureTest();
  // Comes before the switch because `setupState` stays "success" after an exit, so the switch
  // alone would keep showing the test.
  if (isExited) return <Notice text={t("examExited")} />;
  switch (setupState) {
    case "success":
      return children;
    case "inprogress":
      return <Loading size="medium" status="primary" message={t("examBeingPrepared")} useThemeBackground />;
    default:
      // Here `setupState` is "dndFailed" or "pinFailed", and it's part of the text's key, as in
      // `examFailure.pinFailed`.
      return <Notice text={t("examNotPrepared", { reason: t(`examFailure.${setupState}`) })} />;
  }
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24 },
  text: { textAlign: "center" },
});
