import type { Bound } from "./selectors";
import type { AppStore, Reaction } from "./types";

export const APP_IDLE = "APP_IDLE";
const IDLE_AFTER = 10_000;

export interface ReactionOptions {
  /** Whether the learner sees the app; nothing idles along behind a locked screen. */
  isInFront?: () => boolean;
  /** Runs something a moment later. */
  defer?: (run: () => void) => void;
  /** Whether there is anything to react for. A later change of state asks again. */
  mayReact?: () => boolean;
  onError?: (message: string, error: unknown) => void;
}

/**
 * After a change of state each reactor is asked once, with the state as the one before it left it. This happens a
 * moment after the action, so that the screen is drawn first. `reactNow` asks them at once.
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
    // In a test or a script the clock alone must not keep the process alive.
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
