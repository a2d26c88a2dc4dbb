import type { CustomerConfig, DrawerConfig, TemplateScreenEntry } from "@/core/config";

/** Configuration of one tab. The last three settings are the same for all tabs. */
export interface TabItemConfig {
  isFocused: boolean;
  /** The tab's entry in the school's template. */
  currentScreenConfig?: TemplateScreenEntry;
  isTabBarLabelHighlighted?: boolean;
  hideAllTabBarLabels?: boolean;
  tabNavigationIndicatorEnabled?: boolean;
}

export interface DrawerUser {
  isUserLoggedIn: boolean;
  userName?: string | null;
  userEmail?: string | null;
  /** Address of a picture. */
  userProfilePhoto?: string | null;
}

interface DrawerTemplate extends DrawerConfig {
  /** The drawer entries from the school's template. Entries for screens that this app doesn't have are left out. */
  destinations?: (TemplateScreenEntry & { screenName: keyof RouteParams })[];
}

export interface DrawerData {
  userData: DrawerUser;
  drawerConfig: DrawerTemplate;
  customerConfig: Partial<CustomerConfig>;
  appDisplayVersion: string;
  isSegmentEnabled: boolean;
  isReferralCodeRequired: boolean;
  isAffiliationEnabled: boolean;
}

export interface DrawerCallbacks {
  onSignOutUser: () => void;
  goToSignIn: () => void;
  goToProfileEdit: () => void;
  clearCache: () => unknown;
  onPellumoSwitchInstitute: () => Promise<void>;
  checkOSPellumoSupport: () => boolean;
}

export interface DrawerNavigationHandle {
  closeDrawer?: () => void;
  navigate: (routeName: keyof RouteParams, params: { navigationId: number }) => void;
}

export interface DrawerProps {
  navigation: DrawerNavigationHandle;
  data: DrawerData;
  callbacks: DrawerCallbacks;
}
