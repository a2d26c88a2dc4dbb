/** A tab or start screen from the school's template. Further members are passed to the tab bar. */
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

/** The misspelt names (`inital...`) are those of the server's templates. */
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

/** Settings by the name of what they configure, such as a screen, a widget or a kind of list. */
export type TemplateSection = Record<string, Record<string, unknown> | undefined>;

/** The layout variants and settings that the school has chosen. The UI kit's template hooks read them. */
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
