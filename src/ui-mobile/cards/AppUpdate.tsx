/*
 * Fills the screen with a notice and a single button. The component doesn't compare versions or
 * open the store itself; pressing the button only calls `navigateToAppStore`, which the caller
 * supplies.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { ErrorComponent } from "@/ui-mobile/states";

interface AppUpdateProps {
  navigateToAppStore: () => void;
  /**
   * An empty text counts as missing: `||` then selects the translated default, whereas `??` would
   * leave the notice without a body.
   */
  updateMesssage?: string;
}

/** Replaces all screens when the school requires a newer version of the app. */
export function AppUpdate({ navigateToAppStore, updateMesssage }: AppUpdateProps) {
  const { t } = useTranslation("common");
  return (
    <Layout level="1" style={styles.screen}>
      <ErrorComponent
        style={styles.error}
        errorHead={t("UpgradeRequired")}
        errorBody={updateMesssage || t("UpgradeRequiredMessage")}
        buttonLabel={t("update")}
        refresh={() => navigateToAppStore()}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  screen: { width: "100%", height: "100%" },
  error: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});
