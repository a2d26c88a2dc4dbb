import type { DrawerProps } from "./models";

/** Wraps the actions of the drawer's entries, so that each closes the drawer first. */
export function useClosing({ navigation }: Pick<DrawerProps, "navigation">) {
  const closing = (act: () => void) => () => {
    navigation.closeDrawer?.();
    act();
  };
  return {
    closing,
    to: (screenName: keyof RouteParams) =>
      closing(() => navigation.navigate(screenName, { navigationId: Date.now() })),
  };
}
