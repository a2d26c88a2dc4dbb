import type { Bound } from "./selectors";
import type { AppStore, Reaction } from "./types";

export const APP_IDLE = "APP_IDLE";
const IDLE_AFTER = 10_000;

export interface ReactionOptions {
  /** Whether the app is in the foreground. `APP_IDLE` isn't dispatched in the background. */
  isInFront?: () => boolean;
  /** Schedules a callback after the current task. Defaults to `setTimeout`. */
  defer?: (run: () => void) => void;
  /** Whether reactors may run now. If it returns false, the reactors run only after the next state change. */
  mayReact?: () => boolean;
  onError?: (message: string, error: unknown) => void;
}

/**
 * Runs all reactors after a state change. A reactor is a selector that can return an action creator to call.
 * It gets the current state, which includes the changes that earlier reactors have caused. The reactors are
 * deferred, so that the screen renders first. `reactNow` runs pending reactors at once.
 */
export function createReactions(store: AppStore, reactors: [string, Bound][], options: ReactionOptions) {
  const { isInFront = () => true, mayReact = () => true, onError = console.error } = options;
  const { defer = (run) => setTimeout(run, 0) } = options;
  let waiting = false;
  let idle: ReturnType<typeof setTimeout> | undefined;

  const run = () => {
    if (!waiting) return;
    waiting = false;
    if (!mayReact()) return;
    for (const [name, reactor] of reactors) {
      try {
        const reaction = reactor(store.getState()) as Reaction | undefined;
        if (reaction) react(store, reaction);
      } catch (error) {
        onError(`Reactor ${name} failed`, error);
      }
    }
  };

  const watchIdle = () => {
    clearTimeout(idle);
    idle = setTimeout(() => {
      if (isInFront()) store.dispatch({ type: APP_IDLE });
      else watchIdle();
    }, IDLE_AFTER);
    // In tests and scripts, this timer must not keep the process alive.
    (idle as { unref?: () => void }).unref?.();
  };

  const onChange = () => {
    watchIdle();
    if (waiting) return;
    waiting = true;
    defer(run);
  };

  onChange();
  return { onChange, reactNow: run };
}

function react(store: AppStore, { actionCreator, args = [] }: { actionCreator: string; args?: unknown[] }) {
  const create = (store as unknown as Record<string, (...args: unknown[]) => unknown>)[actionCreator];
  if (!create) throw new Error(`No bundle has the action creator ${actionCreator}`);
  return create(...args);
}
