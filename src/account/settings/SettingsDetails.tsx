/*
 * Assembles the settings screen from the header, the learner's details, the rows and the bar for
 * signing out. The school's configuration is turned into settings once per render, and the parts
 * receive only what they need from the result.
 */
import { StyleSheet } from "react-native";
import { getCustomerConfig } from "@/core/config";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { GeneralNav } from "@/ui-mobile/headers";
import { Layout } from "@/ui-mobile/layout";
import { LearnerHead } from "./LearnerHead";
import { Leaving } from "./Leaving";
import { settingsOf } from "./rules";
import { SettingsRows } from "./SettingsRows";

export function SettingsDetails() {
  const { t } = useTranslation("account");
  const settings = settingsOf(getCustomerConfig());
  // `Leaving` stands outside the scroll area, so signing out stays reachable however long the list
  // of rows is.
  return (
    <Layout level="4" style={styles.page}>
      <GeneralNav title={t("Settings")} backClicked={() => navigateBack()} hasBottomShadow />
      <PageScroll column="form" contentContainerStyle={styles.rows}>
        <LearnerHead showsEmail={settings.showsEmail} />
        <SettingsRows settings={settings} />
      </PageScroll>
      <Leaving privacyPolicy={settings.privacyPolicy} />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, rows: { paddingBottom: 16 } });
