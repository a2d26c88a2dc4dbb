/*
 * Connects the dashboard to navigation: the adapter supplies data and callbacks, the template
 * selector picks the screen to draw with them, and the gate wraps the result for the dashboard's
 * route.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CommunityAdapter, type CommunityProps } from "../parts/CommunityAdapter";
import { CommunityDashboardPage } from "./CommunityDashboardPage";

const CommunityDashboardScreen = templateSelector("CommunityDashboardScreen", {
  default: CommunityDashboardPage,
});

export default navigationGate<PageProps<"communityDashboard">>(
  CommunityAdapter((props: CommunityProps) => <CommunityDashboardScreen {...props} />),
  navigatorScreens.COMMUNITY_DASHBOARD,
);
