import { Fragment } from "react";
import { builtKey, useTranslation } from "@/i18n";
import { Divider } from "@/ui-mobile/loading";
import { DrawerGroup } from "./DrawerGroup";
import { DrawerRow } from "./DrawerRow";
import { accountEntries } from "./drawerEntries";
import type { DrawerProps } from "./models";
import { useClosing } from "./useClosing";

/** The drawer's entries for the screens that the school has listed in its template. */
export function DestinationsGroup({ navigation, data: { drawerConfig } }: DrawerProps) {
  const { to } = useClosing({ navigation });
  const { destinations = [], divideItemsOn = [] } = drawerConfig;
  return (
    <DrawerGroup template={drawerConfig.template} top={3}>
      {destinations.map(({ screenName, screenLabel = "", screenIcon = "" }, index) => (
        <Fragment key={screenName}>
          <DrawerRow text={screenLabel} visual={screenIcon} onPress={to(screenName)} />
          {divideItemsOn.includes(index) && <Divider variant="full-bleed" />}
        </Fragment>
      ))}
    </DrawerGroup>
  );
}

/** Index of the entry with a divider below it. In the drawer layout "islands", there is no divider. */
const PARTED_AFTER = 1;

/** The entries of the drawer's built-in screens. Screens that the school doesn't use have no entry. */
export function AccountGroup({ navigation, data }: DrawerProps) {
  const { to } = useClosing({ navigation });
  const { t } = useTranslation();
  const { template } = data.drawerConfig;
  return (
    <DrawerGroup template={template} top={3}>
      {accountEntries(data).map(({ screenName, screenIcon, screenLabel, isUserShouldLoggedIn }, index) => [
        (data.userData.isUserLoggedIn || !isUserShouldLoggedIn) && (
          <DrawerRow
            key={screenName}
            text={t(builtKey(screenLabel))}
            visual={screenIcon}
            onPress={to(screenName)}
          />
        ),
        template !== "islands" && index === PARTED_AFTER && (
          <Divider key="line" status="basic" variant="full-bleed" />
        ),
      ])}
    </DrawerGroup>
  );
}
