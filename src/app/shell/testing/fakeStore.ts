import type { AppStore } from "@/core/store";

/** A fake store whose selectors and actions return null, except for the given ones. */
export const fakeStore = (given: Record<string, unknown>): AppStore =>
  new Proxy({ subscribe: () => () => undefined, ...given } as Record<string, unknown>, {
    get: (own, name: string) => own[name] ?? (() => null),
  }) as unknown as AppStore;
