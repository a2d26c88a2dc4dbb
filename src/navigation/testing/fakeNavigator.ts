import type { NavigationContainerRef } from "@react-navigation/native";

interface Move {
  type: string;
  payload?: { name: string; params?: Record<string, unknown> };
}

/** A container whose stack holds these routes; it only notes what is asked of it, and which screen that puts in front. */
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
