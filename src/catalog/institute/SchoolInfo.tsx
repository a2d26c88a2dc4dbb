/*
 * Lays out the school's information from the configuration alone, without reading the store.
 * Contacts come from `contactsOfBuild` and are opened with `openContact`, while a press on the
 * share row is handed to the parent. The platform's logo and the version stand outside the
 * scrolling part, so they stay in view while the rest scrolls.
 */
import { StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { openContact } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { ActionRow, Places } from "./ContactCard";
import { contactsOfBuild } from "./contacts";
import { BuiltHead, PlatformLogo } from "./SchoolHeads";

export interface SchoolInfoProps {
  customerConfigData: CustomerConfig;
  handleShareButtonClick: () => unknown;
  appDisplayVersion?: string;
}

/** Information and contacts that were built into the school's own app. */
export function SchoolInfo({
  customerConfigData: config,
  handleShareButtonClick,
  appDisplayVersion,
}: SchoolInfoProps) {
  const { t } = useTranslation("invite");
  const { sx } = useTheme();
  // `places` already leaves out networks without a link. The phone number and the email address
  // are passed on as configured, so they are checked below before a row is made.
  const { phone, email, places } = contactsOfBuild(config);
  // A plain function that is called during render, not a component. A component defined here would
  // be a new type on each render, and React would mount its rows again each time.
  const row = (icon: IconName, text: string, link: string) => (
    <ActionRow icon={icon} text={text} onPress={() => openContact(link)} />
  );
  return (
    <View style={styles.page}>
      <PageScroll showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <BuiltHead {...config} />
        <View style={sx({ marginHorizontal: 4, marginTop: 4 })}>
          {config.ABOUT ? <Text appearance="hint">{config.ABOUT}</Text> : null}
          {phone ? row(iconConstants.phone, phone, `tel:${phone}`) : null}
          {email ? row(iconConstants.email, email, `mailto:${email}`) : null}
          <ActionRow icon={iconConstants.share} text={t("share&Invite")} onPress={handleShareButtonClick} />
          <Places places={places} />
        </View>
      </PageScroll>
      {config.IS_WHITELABELED ? null : <PlatformLogo />}
      {appDisplayVersion ? (
        <Text category="c1" appearance="hint" style={[styles.version, sx({ marginVertical: 2 })]}>
          {appDisplayVersion}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` makes the page fill the dialog, so the scrolling part can take the space above the
 * logo and the version.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, version: { textAlign: "center" } });
