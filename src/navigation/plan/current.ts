import { getCustomerConfig } from "@/core/config";
import { planDashboard, planDrawer, planNavigation } from "./planNavigation";

/** The functions in this file read the current configuration at each call and cache nothing. */
export const getNavigationConfigs = (isUserLoggedIn?: unknown) =>
  planNavigation(getCustomerConfig(), Boolean(isUserLoggedIn), Date.now());

export const getInitialScreensToShow = () => planDashboard(getCustomerConfig(), Date.now());

export const getDrawerConfig = () => planDrawer(getCustomerConfig());
