/** One tab or start screen of the school's template; further members pass through to the tab bar. */
export interface TemplateScreenEntry {
  screenName: string;
  screenLabel?: string;
  screenIcon?: string;
  screenFilledIcon?: string;
  [other: string]: unknown;
}

export interface DrawerConfig {
  isDrawerRequired?: boolean;
  destinationLabelDisplay?: string;
  destinations?: TemplateScreenEntry[];
  divideItemsOn?: number[];
  header?: string;
  screenTransition?: string;
  drawerPosition?: "left" | "right";
  [other: string]: unknown;
}

/** The key names (`inital...`) are spelt as the platform's templates spell them. */
export interface NavigationConfig {
  initalMarketPlaceScreens?: TemplateScreenEntry[];
  initalSubscriptionScreens?: TemplateScreenEntry[];
  initialRouteScreen?: { MarketPlace?: TemplateScreenEntry; Subscription?: TemplateScreenEntry };
  isMandatorySignInRequired?: boolean;
  isCustomNavigationEnabled?: boolean;
  isTabBarLabelHighlighted?: boolean;
  hideAllTabBarLabels?: boolean;
  tabNavigationIndicatorEnabled?: boolean;
  drawer_config?: DrawerConfig;
}

/** A section of the template configuration: settings records by key. */
export type TemplateSection = Record<string, Record<string, unknown> | undefined>;

/** How the school lays out its app: variants and settings, read by the kit's template hooks. */
export type MobileTemplateConfig = {
  /** Changes whenever the school edits its template. */
  lastUpdatedVersion?: number | string;
  entity?: TemplateSection;
  template?: TemplateSection;
  screen?: TemplateSection;
  widget?: TemplateSection;
  card?: TemplateSection;
  commonConfig?: TemplateSection;
  navigation_config?: NavigationConfig;
};
