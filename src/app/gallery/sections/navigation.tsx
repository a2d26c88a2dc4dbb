/*
 * Shows the bottom tab bar with its label settings and the drawer for three kinds of visitor. The
 * tab bar is controlled by an index that points into both the routes and the tab settings. The
 * drawers start from one set of data, and each variant copies it and replaces what differs, while
 * the callbacks are shared.
 */
import { useState } from "react";
import { View } from "react-native";
import type { CustomerConfig } from "@/core/config";
import { urls } from "@/core/constants";
import { BottomTabBar, type DrawerData, type DrawerProps, DrawerView } from "@/ui-mobile/navigation-bars";
import { longCourse } from "../courses";
import { Phone } from "../Phone";
import { Row } from "../Row";
import type { GallerySection } from "../section";

/**
 * Navigation and most drawer callbacks lead nowhere here.
 */
const nothing = () => undefined;

/**
 * One label is longer than a typical English one and in German, which shows how the bar copes with
 * translated text.
 */
const tabs = [
  { screenName: "store", screenLabel: "Store", screenIcon: "store", screenFilledIcon: "store" },
  { screenName: "home", screenLabel: "My courses", screenIcon: "Book-open", screenFilledIcon: "Book-open" },
  {
    screenName: "posts",
    screenLabel: "Neuigkeiten",
    screenIcon: "Clipboard",
    screenFilledIcon: "Clipboard-fill",
  },
  { screenName: "settings", screenLabel: "Settings", screenIcon: "Settings", screenFilledIcon: "Settings" },
];
/**
 * Derived from the tabs, so both lists keep the same order and one index fits either.
 */
const routes = tabs.map(({ screenName }) => ({ key: screenName, name: screenName }));

/**
 * All optional: a bar without any of them shows the default way of labelling.
 */
interface LabelSwitches {
  isTabBarLabelHighlighted?: boolean;
  hideAllTabBarLabels?: boolean;
  tabNavigationIndicatorEnabled?: boolean;
}

/**
 * Index 1 starts the bar on "My courses". A tap stores the new index, after which getConfigs
 * reports isFocused as true for that tab alone. The switches are the same for every tab and are
 * spread last.
 */
function Tabs(switches: LabelSwitches) {
  const [selected, setSelected] = useState(1);
  return (
    <BottomTabBar
      selectedIndex={selected}
      routes={routes}
      onPress={(_, index) => setSelected(index)}
      getConfigs={(index) => ({
        isFocused: index === selected,
        currentScreenConfig: tabs[index],
        ...switches,
      })}
    />
  );
}

/**
 * The extra drawer links are a JSON text and not an array, so they have to remain valid JSON
 * inside the quotes.
 */
const school: Partial<CustomerConfig> = {
  NAME: "Lumen School",
  school_logo: `${urls.CDN_BASE_URL}/school/7/logo.png`,
  pricing_model: "combined_type",
  community_enabled: true,
  is_support_enabled: 1,
  IS_QR_SCANNER_ENABLED: true,
  external_drawer_links: '[{"label":"Opening hours","link":"https://lumen.school","src":"Clock"}]',
};

/**
 * One object for the three drawers, as none of these depends on who is signed in.
 */
const callbacks: DrawerProps["callbacks"] = {
  onSignOutUser: nothing,
  goToSignIn: nothing,
  goToProfileEdit: nothing,
  clearCache: nothing,
  // Async, since "nothing" would return undefined where a promise is expected.
  onPellumoSwitchInstitute: async () => undefined,
  checkOSPellumoSupport: () => false,
};

/**
 * The base for the drawers below. The visitor's copy has to switch off what is on here, as a
 * spread carries everything over that is not named again.
 */
const data: DrawerData = {
  userData: { isUserLoggedIn: true, userName: "Maya Fernandes", userEmail: "maya@lumen.school" },
  drawerConfig: {
    isLogoRequired: true,
    isSchoolNameRequired: true,
    destinations: [
      { screenName: "wallet", screenLabel: "Wallet", screenIcon: "Gift" },
      { screenName: "downloadLocation", screenLabel: "What you keep on this phone", screenIcon: "Download" },
    ],
    divideItemsOn: [0],
  },
  customerConfig: school,
  appDisplayVersion: "Version 3.45",
  isSegmentEnabled: true,
  isReferralCodeRequired: true,
  isAffiliationEnabled: true,
};

/**
 * Spreads copy one level only, so "islands" spreads drawerConfig once more to add its template
 * without losing the destinations. It also takes a long name for both user and school. The visitor
 * has an empty customerConfig, so none of the school's settings apply.
 */
const drawers: Record<string, DrawerData> = {
  plain: data,
  islands: {
    ...data,
    drawerConfig: { ...data.drawerConfig, template: "islands" },
    userData: { isUserLoggedIn: true, userName: longCourse.teacher, userEmail: "w.f-c@lumen.school" },
    customerConfig: { ...school, NAME: longCourse.title },
  },
  visitor: { ...data, userData: { isUserLoggedIn: false }, customerConfig: {}, isSegmentEnabled: false },
};

/**
 * The three drawers stand next to each other in phone frames, so this specimen is wide; the tab
 * bars fit one below the other.
 */
export const navigation: GallerySection = {
  title: "Tabs and drawer",
  specimens: [
    {
      name: "Tabs: one label, all, none, with a mark",
      show: (
        <View style={{ gap: 12 }}>
          <Tabs />
          <Tabs isTabBarLabelHighlighted />
          <Tabs hideAllTabBarLabels />
          <Tabs tabNavigationIndicatorEnabled />
        </View>
      ),
    },
    {
      name: "Drawers: plain, islands, for a visitor",
      isWide: true,
      show: (
        <Row>
          {Object.entries(drawers).map(([name, shown]) => (
            <Phone key={name}>
              <DrawerView drawerProps={{ navigation: { navigate: nothing }, data: shown, callbacks }} />
            </Phone>
          ))}
        </Row>
      ),
    },
  ],
};
