import { StyleSheet } from "react-native";
import { builtKey, useTranslation } from "@/i18n";
import { navigateBack, type PageRoute, WebPage } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

/** Only accepts web links, because the link may come from a web page, which must not open local files or scripts. */
const isWebAddress = (link: unknown): link is string =>
  typeof link === "string" && /^https?:\/\//i.test(link);

/** Shows a web page without passing any learner data to it. */
export default function SchoolDetails({ route }: { route?: PageRoute<"schoolDetails"> }) {
  const { t } = useTranslation();
  const link = route?.params?.link;
  const failure = t("load_school_data_failed");
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t(builtKey("explore"))} alignment="start" navigationAction={navigateBack} />
      {isWebAddress(link) ? (
        <WebPage source={{ uri: link }} isCacheEnabled={false} failure={failure} style={styles.page} />
      ) : (
        <ErrorComponent errorBody={failure} />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
