import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/controls";
import { showToast } from "@/ui-mobile/overlay";
import { HeaderAction } from "./HeaderAction";

export interface ClearCacheProps {
  /** Settles when the data is gone; a failure rejects. */
  doClearCache: () => unknown;
}

/** Clears the app's stored answers and says how it went. */
export function ClearCache({ doClearCache }: ClearCacheProps) {
  const { t } = useTranslation("common");
  const clear = async () => {
    try {
      await doClearCache();
      showToast(t("cacheCleared"));
    } catch {
      showToast(t("failedToClearCache"));
    }
  };
  return (
    <Layout level="4" style={styles.centred}>
      <HeaderAction iconName={iconConstants.clearCache} label={t("clearCache")} onPress={clear} />
    </Layout>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: "center", justifyContent: "center" } });
