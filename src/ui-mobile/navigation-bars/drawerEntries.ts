/*
 * Decides which built-in screens the drawer offers, and in which order. Each row of a table pairs
 * a condition with the fields of an entry, and the rows whose condition holds become `DrawerEntry`
 * objects. Whether the learner is signed in isn't checked here, so the component that draws the
 * entries has to apply `isUserShouldLoggedIn`.
 */
import type { IconName } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import { navigatorScreens, SCHOOL_PRICING_MODELS } from "@/core/constants";
import type { TextKey } from "@/i18n";
import type { DrawerData } from "./models";

export interface DrawerEntry {
  screenName: keyof RouteParams;
  screenIcon: IconName;
  /** A translation key, or the text itself. */
  screenLabel: TextKey | "Invite & Earn";
  /** Whether only signed-in learners see this entry. */
  isUserShouldLoggedIn: boolean;
}

const {
  AFFILIATE_DASHBOARD,
  COMMUNITIES,
  INVITE,
  QR_CODE_COMPONENT,
  SEGMENT,
  SETTINGS,
  SUBSCRIPTIONS,
  SUPPORT_TICKETS,
} = navigatorScreens;

const { ONE_TIME_PAYMENT } = SCHOOL_PRICING_MODELS;

/** Whether one of the dashboard's tabs already shows the communities. */
function isCommunityTab({ pricing_model, mobileTemplateConfig }: Partial<CustomerConfig>): boolean {
  const plan = mobileTemplateConfig?.navigation_config;
  const tabs =
    pricing_model === ONE_TIME_PAYMENT ? plan?.initalMarketPlaceScreens : plan?.initalSubscriptionScreens;
  // Without a list of tabs the result is false, so enabled communities keep their drawer entry.
  // The `?.` tolerates empty items in the list.
  return Array.isArray(tabs) && tabs.some((tab) => tab?.screenName === COMMUNITIES);
}

/**
 * `isOn` is `unknown` because only its truthiness counts.
 */
type Row = [
  isOn: unknown,
  route: keyof RouteParams,
  glyph: IconName,
  label: DrawerEntry["screenLabel"],
  isPrivate: boolean,
];

/** Returns the built-in entries of this school's drawer, from top to bottom. */
export function accountEntries(data: Omit<DrawerData, "drawerConfig" | "userData" | "appDisplayVersion">) {
  const { customerConfig: school, isSegmentEnabled, isReferralCodeRequired, isAffiliationEnabled } = data;
  // If communities are enabled and a tab already has the screen name `COMMUNITIES`, this is false,
  // and the drawer doesn't repeat the screen.
  const hasCommunities = school.community_enabled && !isCommunityTab(school);
  const rows: Row[] = [
    [school.IS_QR_SCANNER_ENABLED, QR_CODE_COMPONENT, "qrCode", "newsfeed:qrCode", true],
    [
      school.pricing_model !== ONE_TIME_PAYMENT,
      SUBSCRIPTIONS,
      "Arrow-right",
      "subscription:subscriptions",
      false,
    ],
    [isSegmentEnabled, SEGMENT, "Book-closed", "account:switchSegment", false],
    [isReferralCodeRequired, INVITE, "Share", "Invite & Earn", true],
    [isAffiliationEnabled, AFFILIATE_DASHBOARD, "Person", "account:affiliate", true],
    [hasCommunities, COMMUNITIES, "People-Group", "community:communities", true],
    [true, SETTINGS, "Settings", "player:settings", true],
    [school.is_support_enabled, SUPPORT_TICKETS, "Email", "support:helpDesk", true],
  ];
  // `AccountGroup` places its divider by index in this filtered list, so the line moves with the
  // conditions. With the first two rows on, it is below the subscriptions. With the QR code off
  // and the segment on, it is below the segment.
  return rows
    .filter(([isOn]) => isOn)
    .map(
      ([, screenName, screenIcon, screenLabel, isUserShouldLoggedIn]): DrawerEntry => ({
        screenName,
        screenIcon,
        screenLabel,
        isUserShouldLoggedIn,
      }),
    );
}
