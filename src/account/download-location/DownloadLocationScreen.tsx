/*
 * Lets the learner pick the storage location that holds downloaded lessons. `usePlaces` looks up
 * the locations when the screen opens and keeps the selection, and the screen hands its whole
 * result to `Places`, which draws a radio button per location and reports a press back through
 * `choose`. As long as the store's file scan isn't completed, a dialog covers the page. The header
 * and the dialog share one way out, so the learner can also leave during the scan.
 */
import { StyleSheet, View } from "react-native";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { CardBase } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { Radio, RadioGroup } from "@/ui-mobile/fields";
import { GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { ScanDialog } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import { formatBytes } from "./formatBytes";
import { usePlaces } from "./usePlaces";

/**
 * The label comes from the position alone: index 0 is shown as internal memory and every later
 * entry as SD card, so the order of `places` matters. A `freemem` of 1610612736 is shown as "1.5
 * GB" before the translated words, and null or 0 as "No Space".
 */
function Places({ places, selected, choose }: ReturnType<typeof usePlaces>) {
  const { t } = useTranslation();
  return (
    <CardBase>
      <RadioGroup selectedIndex={selected} onChange={choose} aria-label={t("course_download_location")}>
        {places.map(({ path, freemem }, index) => (
          <Radio key={path} style={styles.place}>
            {() => (
              <View style={styles.words}>
                <Text category="s1">{t(index === 0 ? "internal_memory" : "sd_card")}</Text>
                <Text category="c1">{`${formatBytes(freemem)} ${t("memory_available")}`}</Text>
                <Text category="c1" appearance="hint" numberOfLines={2}>
                  {path}
                </Text>
              </View>
            )}
          </Radio>
        ))}
      </RadioGroup>
    </CardBase>
  );
}

export function DownloadLocationScreen() {
  const { t } = useTranslation();
  const { sharedIsFileScanCompleted } = useStore("selectSharedIsFileScanCompleted");
  // `places` starts empty with `selected` at -1, and the lookup fills in both.
  const choice = usePlaces();
  const leave = () => navigateBack();
  return (
    <Layout level="4" style={styles.page}>
      <GeneralNav title={t("course_download_location")} backClicked={leave} />
      <PageScroll column="form" contentContainerStyle={styles.body}>
        <Text category="h6" role="heading">
          {t("course_download_location")}
        </Text>
        {choice.places.length ? <Places {...choice} /> : <Text status="error">{t("no_external_dir")}</Text>}
        <Text category="p2">{t("copy_content_msg")}</Text>
        <Text category="p2" status="error">
          {t("app_uninstall_content_delete_mg")}
        </Text>
      </PageScroll>
      <ScanDialog
        title={t("scanning_folders_title")}
        message={t("scanning_folders_message")}
        isVisible={!sharedIsFileScanCompleted}
        leave={leave}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  place: { alignItems: "flex-start", paddingVertical: 8 },
  words: { flex: 1, gap: 2, marginLeft: 12 },
});
