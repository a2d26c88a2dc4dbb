import type { Action } from "@/core/store";
import type { RouteName } from "../navigatorScreens";
import { notifications } from "../notifications";

type Navigated = Action<typeof notifications.NAVIGATION_CHANGED>;
type SignedIn = Action<typeof notifications.USER_SIGNEDIN>;

/** Creates the action that is dispatched when a page has opened. Tests only pass the values that matter to them. */
export const navigated = (
  currentScreen = "",
  {
    prevScreen = null,
    ...more
  }: Partial<Omit<Navigated, "prevScreen">> & { prevScreen?: string | null } = {},
): Navigated => ({
  type: notifications.NAVIGATION_CHANGED,
  currentScreen: currentScreen as RouteName,
  prevScreen: prevScreen as RouteName | null,
  navigationId: 0,
  params: {},
  ...more,
});

/** Creates the action that is dispatched when a learner has signed in. */
export const signedIn = (userId = 1, answer: Partial<SignedIn["params"]["data"]> = {}): SignedIn => ({
  type: notifications.USER_SIGNEDIN,
  params: { userId, email: null, data: { id: userId, token: "", ...answer } },
});
