/*
 * Fills the screen with the lock message and offers two ways on: the error view's button calls
 * `openSupport`, and the button below it calls `onUserSignOut`. The component keeps no state and
 * doesn't check the lock, so the caller decides when to mount it.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { InColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { ErrorComponent } from "@/ui-mobile/states";
import { Button } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

interface SchoolLockProps {
  openSupport: () => void;
  onUserSignOut: () => void;
}

/** Replaces all screens while the school has locked the learner out. */
export function SchoolLock({ openSupport, onUserSignOut }: SchoolLockProps) {
  const { t } = useTranslation("common");
  const { sx } = useTheme();
  return (
    <Layout level="1" style={styles.screen}>
      <ErrorComponent
        style={styles.error}
        errorBody={t("schoolLocked")}
        buttonLabel={t("contactAdmin")}
        refresh={() => openSupport()}
      />
      <InColumn column="form" style={sx({ padding: 4 })}>
        <Button text={t("signOut")} onPress={() => onUserSignOut()} />
      </InColumn>
    </Layout>
  );
}

/**
 * The error view takes all the spare height, which pushes the sign-out button to the foot of the
 * screen.
 */
const styles = StyleSheet.create({
  screen: { width: "100%", height: "100%" },
  error: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});
