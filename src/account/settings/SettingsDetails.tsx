import { StyleSheet, useWindowDimensions } from "react-native";
import { getCustomerConfig } from "@/core/config";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/controls";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { LearnerHead } from "./LearnerHead";
import { Leaving } from "./Leaving";
import { settingsOf } from "./rules";
import { SettingsRows } from "./SettingsRows";

/** A window lower than this has no room for more than the rows. */
const LOW = 480;

/** The learner's account, and what can be set for it. */
export function SettingsDetails() {
  const { t } = useTranslation("account");
  const settings = settingsOf(getCustomerConfig());
  const isLow = useWindowDimensions().height < LOW;
  const foot = <Leaving privacyPolicy={settings.privacyPolicy} />;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("Settings")} navigationAction={navigateBack} />
      <PageScroll column="form" contentContainerStyle={styles.rows}>
        <LearnerHead showsEmail={settings.showsEmail} />
        <SettingsRows settings={settings} />
        {isLow && foot}
      </PageScroll>
      {!isLow && foot}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, rows: { paddingBottom: 16 } });
