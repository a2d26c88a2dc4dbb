/*
 * Renders the page about a school from the data and callbacks that it gets as props. Until the
 * fetch has ended it shows a loading indicator, and afterwards a bar above a scrolling column with
 * the school, an invitation row and the app's version. The facts about the school come either from
 * the built-in configuration or from the server, and one flag decides this for the picture, the
 * text and the contacts alike.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { fetchStatus } from "@/core/constants";
import { builtKey, useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { NotificationIcon, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { ActionRow, ContactCard } from "./ContactCard";
import { contactsOfBuild, contactsOfSchool } from "./contacts";
import type { InstituteCallbacks, InstituteData } from "./InstituteUtils";
import { inviteTo } from "./inviteTo";
import { BuiltHead, PlatformLogo, SchoolHead } from "./SchoolHeads";

interface InstituteScreenProps {
  data: InstituteData;
  callbacks: InstituteCallbacks;
}

/**
 * A school with its own app shows the information that was built into the app. Other schools show the information
 * from the server.
 */
function School({ customerConfigData: config, institutedata: school }: InstituteData) {
  const isBuilt = config.has_managed_app;
  // A missing or empty text leaves out the paragraph below, along with its margin.
  const about = isBuilt ? config.ABOUT : school.description;
  const { sx } = useTheme();
  return (
    <>
      {isBuilt ? <BuiltHead {...config} /> : <SchoolHead school={school} logo={config.school_logo} />}
      {about ? <Text style={sx({ marginTop: 4 })}>{about}</Text> : null}
      <ContactCard {...(isBuilt ? contactsOfBuild(config) : contactsOfSchool(school))} />
    </>
  );
}

/**
 * `inviteTo` shows its own alert if sharing fails, so the row doesn't look at the result.
 */
function Invitation({ customerConfigData }: Pick<InstituteData, "customerConfigData">) {
  const { t } = useTranslation("invite");
  const invite = () => inviteTo(customerConfigData);
  return <ActionRow icon={iconConstants.share} text={t("share&Invite")} onPress={invite} />;
}

/**
 * The label gets its capital letter from the style and not from the translation.
 */
function Version({ version }: { version: string }) {
  const { t } = useTranslation("invite");
  return (
    <View style={styles.version}>
      <Text style={styles.capitalised}>{t(builtKey("version"))}</Text>
      <Text category="c1" appearance="hint">
        {version}
      </Text>
    </View>
  );
}

/**
 * Hooks have to stay above the early return in this component, because React needs the same hooks
 * to run in the same order on each render.
 */
export function InstituteScreen({ data, callbacks }: InstituteScreenProps) {
  const { customerConfigData: config, iinstituteFetchStatus: status } = data;
  const { t } = useTranslation("invite");
  const { theme } = useTheme();
  // The bar is driven through a ref, so scrolling doesn't need state in this component or a new
  // render of the page for each event.
  const bar = useRef<TopNavBarHandle>(null);
  // IDLE counts as loading too, because the fetch hasn't started then and there is nothing to show
  // yet. Any other status, including one for a failed fetch, goes on to the page. The fields of
  // `institutedata` are optional, so the parts below have to cope with missing values.
  if (status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS)
    return (
      <Layout level="4" style={styles.page}>
        <Loading status="primary" size="medium" />
      </Layout>
    );
  // The menu callback decides both the icon and the action of the bar, so the two must be changed
  // together: without the callback, the bar shows a back button that calls `navigateBack`. The top
  // padding of the content equals the height of the bar, which keeps the first picture clear of
  // it. A throttle of 16 ms allows about one scroll event per frame at 60 frames per second.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        ref={bar}
        title={t(builtKey("help"))}
        customerConfigData={config}
        navigationIcon={callbacks.onHandleMenu ? "menu" : "back"}
        navigationAction={callbacks.onHandleMenu ?? navigateBack}
        accessoryRight={
          <NotificationIcon
            onPress={callbacks.navigateToNotifications}
            notificationCount={data.inAppNotificationsLatestCount}
          />
        }
      />
      <PageScroll
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={(event) => bar.current?.handleScroll(event)}
        contentContainerStyle={{ padding: theme.space[4], paddingTop: topNavBar.HEIGHT }}
      >
        <School {...data} />
        <Invitation customerConfigData={config} />
        {config.IS_WHITELABELED ? null : <PlatformLogo />}
        <Version version={data.appDisplayVersion} />
      </PageScroll>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  version: { alignItems: "center", paddingVertical: 16 },
  capitalised: { textTransform: "capitalize" },
});
