import type { NavigationPlan } from "@/navigation";
import { pageOf } from "../pages";
import { DrawerNavigation } from "./DrawerNavigation";
import { TabNavigation } from "./TabNavigation";

interface DashboardProps {
  plan: NavigationPlan;
  isUserLoggedIn: boolean;
  /** What the root stack gives to its screens; a single page is one of them. */
  screen: object;
}

/** The dashboard as the school's template wants it: a drawer, tabs or one page. */
export function RenderAllScreens({ plan, isUserLoggedIn, screen }: DashboardProps) {
  const { isTabNavigationRequired, initialScreenConfigs } = plan.dashboard;
  if (plan.drawerConfig.isDrawerRequired)
    return <DrawerNavigation plan={plan} isUserLoggedIn={isUserLoggedIn} />;
  if (isTabNavigationRequired) return <TabNavigation plan={plan} isUserLoggedIn={isUserLoggedIn} />;
  const Page = pageOf(initialScreenConfigs[0].screenName);
  return <Page {...screen} />;
}
