import type { NavigationContainerRef } from "@react-navigation/native";

interface Move {
  type: string;
  payload?: { name: string; params?: Record<string, unknown> };
}

/**
 * Creates a fake navigation container with the given routes in its stack. The container records the dispatched actions
 * and the screens that they open.
 */
export function fakeNavigator(...stack: string[]) {
  const routes: NonNullable<Move["payload"]>[] = stack.map((name) => ({ name, params: {} }));
  const front = routes[routes.length - 1];
  const moves: string[] = [];
  const container = {
    isReady: () => true,
    canGoBack: () => routes.length > 1,
    getRootState: () => ({ routes, index: routes.length - 1 }),
    getCurrentRoute: () => front,
    dispatch: ({ type, payload }: Move) => {
      if (payload) Object.assign(front, payload);
      moves.push(payload?.name ?? type);
    },
  } as unknown as NavigationContainerRef<never>;
  return { container, front, moves };
}
