import type { navigatorScreens } from "@/core/constants";
import { navigate } from "@/navigation";

type Route = (typeof navigatorScreens)[keyof typeof navigatorScreens];

/** Opens a page of the learner's account as a new visit, also when it was open before. */
export const openPage = (route: Route, params?: Record<string, unknown>) =>
  navigate(route, { ...params, navigationId: Date.now() });
