import type { DrawerProps } from "./models";

/** Ways out of the drawer: each closes it first. */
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
