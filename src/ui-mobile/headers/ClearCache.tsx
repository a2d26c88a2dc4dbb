/*
 * Draws a centred header button that clears the cache. A press gives `doClearCache` to
 * `clearAndTell`, which waits for it and shows a toast for success or failure, so this component
 * needs no state or error handling.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { clearAndTell } from "./clearAndTell";
import { HeaderAction } from "./HeaderAction";

export interface ClearCacheProps {
  /** Clears the cache. Must reject on failure. */
  doClearCache: () => unknown;
}

export function ClearCache({ doClearCache }: ClearCacheProps) {
  const { t } = useTranslation("common");
  return (
    <View style={styles.centred}>
      <HeaderAction
        iconName={iconConstants.clearCache}
        label={t("clearCache")}
        onPress={() => clearAndTell(doClearCache)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: "center", justifyContent: "center" } });
