export { Back } from "./Back";
export { ClearCache } from "./ClearCache";
export { GeneralNav } from "./GeneralNav";
export { InviteAndEarnNav } from "./InviteAndEarnNav";
export { SafeAreaStatusBar } from "./SafeAreaStatusBar";
export { TopNavForBackNavigation } from "./TopNavForBackNavigation";
