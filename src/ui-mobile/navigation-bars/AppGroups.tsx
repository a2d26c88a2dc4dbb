/*
 * Renders the entries at the end of the drawer as five groups in a fixed order: external links,
 * institute switch, refresh, store link and sign-out. The conditions sit inside the groups,
 * because a `DrawerGroup` without children renders nothing, so an action that doesn't apply leaves
 * no empty island behind. Refresh and the institute switch ask for confirmation first, while
 * sign-out has no question here.
 */
import { StyleSheet } from "react-native";
import { openExternal } from "@/core/links";
import { useTranslation } from "@/i18n";
import { device } from "@/platform/device";
import { Image } from "@/ui-mobile/images";
import { confirmRefresh, confirmSwitchInstitute } from "./confirmations";
import { DrawerGroup } from "./DrawerGroup";
import { DrawerRow } from "./DrawerRow";
import { type ExternalDrawerLink, readExternalLinks, storeLinkOf } from "./externalLinks";
import type { DrawerProps } from "./models";
import { useClosing } from "./useClosing";
import { useInstituteSwitch } from "./useInstituteSwitch";

const styles = StyleSheet.create({ picture: { width: 20, height: 20 } });

/**
 * `DrawerRow` reads a string as the name of an icon and renders an element as it is, so a picture
 * has to be wrapped here.
 */
const visualOf = ({ type, src }: ExternalDrawerLink) =>
  type === "icon" ? src : <Image source={{ uri: src }} resizeMode="contain" style={styles.picture} />;

/** External links, and actions for the whole app, such as refreshing and signing out. */
export function AppGroups({ navigation, data, callbacks }: DrawerProps) {
  const { closing } = useClosing({ navigation });
  const { t } = useTranslation();
  const switchInstitute = useInstituteSwitch(callbacks);
  const { customerConfig, drawerConfig, userData } = data;
  const links = readExternalLinks(customerConfig.external_drawer_links);
  const storeLink = storeLinkOf(customerConfig, device.isIos);
  // The support check runs only if `IS_PELLUMO_APP` is truthy. Without `Boolean`, a setting of 0
  // would end up as a child of the group below, which would then no longer count as empty.
  const isSwitchOffered = Boolean(customerConfig.IS_PELLUMO_APP) && callbacks.checkOSPellumoSupport();
  // In React Native, the margins of neighbouring views add up. The first group therefore sets
  // `bottom` to 0, which leaves one margin instead of two between the links and the next island.
  const frame = { template: drawerConfig.template, top: 6, bottom: 6 };
  return (
    <>
      <DrawerGroup {...frame} bottom={0}>
        {links.map((external) => (
          <DrawerRow
            key={external.label + external.link}
            text={external.label}
            visual={visualOf(external)}
            onPress={() => openExternal(external.link)}
          />
        ))}
      </DrawerGroup>
      <DrawerGroup {...frame}>
        {isSwitchOffered && (
          <DrawerRow
            text={t("pellumo:switchInstitute")}
            visual="Flag"
            onPress={() => confirmSwitchInstitute(switchInstitute)}
          />
        )}
      </DrawerGroup>
      <DrawerGroup {...frame}>
        <DrawerRow
          text={t("common:refresh")}
          visual="clear-cache"
          onPress={() => confirmRefresh(closing(callbacks.clearCache))}
        />
      </DrawerGroup>
      <DrawerGroup {...frame}>
        {storeLink && (
          <DrawerRow
            text={t("common:downloadAppText")}
            visual="Download"
            onPress={() => openExternal(storeLink)}
          />
        )}
      </DrawerGroup>
      <DrawerGroup {...frame}>
        {userData.isUserLoggedIn && (
          <DrawerRow
            text={t("account:signout")}
            visual="Signout"
            onPress={closing(callbacks.onSignOutUser)}
          />
        )}
      </DrawerGroup>
    </>
  );
}
