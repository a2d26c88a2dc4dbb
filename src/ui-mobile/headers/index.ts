export { Back, type BackProps } from "./Back";
export { ClearCache, type ClearCacheProps } from "./ClearCache";
export { clearAndTell } from "./clearAndTell";
export { GeneralNav, type GeneralNavProps } from "./GeneralNav";
export { InviteAndEarnNav, type InviteAndEarnNavProps } from "./InviteAndEarnNav";
export { SafeAreaStatusBar } from "./SafeAreaStatusBar";
export { TopNavForBackNavigation, type TopNavForBackNavigationProps } from "./TopNavForBackNavigation";
