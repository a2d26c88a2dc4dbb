import { getCustomerConfig } from "@/core/config";
import { planDashboard, planDrawer, planNavigation } from "./planNavigation";

/** These follow the configuration that is in force when they are called; nothing is kept. */
export const getNavigationConfigs = (isUserLoggedIn?: unknown) =>
  planNavigation(getCustomerConfig(), Boolean(isUserLoggedIn), Date.now());

export const getInitialScreensToShow = () => planDashboard(getCustomerConfig(), Date.now());

export const getDrawerConfig = () => planDrawer(getCustomerConfig());
