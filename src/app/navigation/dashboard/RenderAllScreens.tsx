import type { NavigationPlan } from "@/navigation";
import { pageOf } from "../pages";
import { DrawerNavigation } from "./DrawerNavigation";
import { TabNavigation } from "./TabNavigation";

interface DashboardProps {
  plan: NavigationPlan;
  isUserLoggedIn: boolean;
  /**
   * The props that the root stack passes to the dashboard. If the dashboard has only one page, that page receives them.
   */
  screen: object;
}

/** The dashboard as configured in the school's template: with a drawer, with tabs, or as a single page. */
export function RenderAllScreens({ plan, isUserLoggedIn, screen }: DashboardProps) {
  const { isTabNavigationRequired, initialScreenConfigs } = plan.dashboard;
  if (plan.drawerConfig.isDrawerRequired)
    return <DrawerNavigation plan={plan} isUserLoggedIn={isUserLoggedIn} />;
  if (isTabNavigationRequired) return <TabNavigation plan={plan} isUserLoggedIn={isUserLoggedIn} />;
  const Page = pageOf(initialScreenConfigs[0].screenName);
  return <Page {...screen} />;
}
