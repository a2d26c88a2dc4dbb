import type { CustomerConfig, DrawerConfig, TemplateScreenEntry } from "@/core/config";

/** What a tab shows; `index` gives the same switches for every tab. */
export interface TabItemConfig {
  isFocused: boolean;
  /** The template's entry of this tab. */
  currentScreenConfig?: TemplateScreenEntry;
  isTabBarLabelHighlighted?: boolean;
  hideAllTabBarLabels?: boolean;
  tabNavigationIndicatorEnabled?: boolean;
}

export interface DrawerUser {
  isUserLoggedIn: boolean;
  userName?: string | null;
  userEmail?: string | null;
  /** A picture's address. */
  userProfilePhoto?: string | null;
}

interface DrawerTemplate extends DrawerConfig {
  /** Of the template's, those that there are. */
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
