import { redact } from "@/core/log";
import type { ScreenName, SomeParams } from "@/navigation";

/** The navigation state. Nested navigators are in the `state` of their routes. */
export interface RouteTree {
  index?: number;
  routes: { name: string; params?: object; state?: RouteTree }[];
}

/** Returns the parameters of the screen `target`, which may be in a nested navigator such as the dashboard's tabs. */
export function getAllParams(state: RouteTree | undefined, target: string): SomeParams {
  if (!state) return {};
  const found = state.routes.filter(({ name }) => name === target).at(-1);
  if (found) return (found.params as SomeParams) ?? {};
  return getAllParams(state.routes[state.index ?? state.routes.length - 1]?.state, target);
}

export interface RouteReport {
  currentRouteName: ScreenName;
  previousRouteName: ScreenName;
  params: SomeParams;
}

function isSame(last: SomeParams, next: SomeParams): boolean {
  const names = Object.keys(next) as (keyof SomeParams)[];
  return names.length === Object.keys(last).length && names.every((name) => next[name] === last[name]);
}

/**
 * Returns true if the learner has not navigated, so that nothing is reported. The navigation container also fires state
 * changes when a nested navigator is mounted or when the focus changes.
 */
export function isRepeat(last: RouteReport, next: RouteReport): boolean {
  const isSameMove =
    next.currentRouteName === last.currentRouteName && next.previousRouteName === last.previousRouteName;
  if (!isSameMove && next.currentRouteName !== next.previousRouteName) return false;
  const isParamsMatched = isSame(last.params, next.params);
  console.log("handleNavChange : ", redact(last), redact(next.params), "isParamsMatched : ", isParamsMatched);
  return isParamsMatched;
}
