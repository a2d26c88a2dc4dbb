import { redact } from "@/core/log";
import type { ScreenName, SomeParams } from "@/navigation";

/** A navigator's state as the container hands it over; nested navigators hang on their routes. */
export interface RouteTree {
  index?: number;
  routes: { name: string; params?: object; state?: RouteTree }[];
}

/** The parameters of the screen in front, not those of the dashboard that it lies in. */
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

/** The container also calls when a nested navigator settles or the focus moves: the learner went nowhere. */
export function isRepeat(last: RouteReport, next: RouteReport): boolean {
  const isSameMove =
    next.currentRouteName === last.currentRouteName && next.previousRouteName === last.previousRouteName;
  if (!isSameMove && next.currentRouteName !== next.previousRouteName) return false;
  const isParamsMatched = isSame(last.params, next.params);
  console.log("handleNavChange : ", redact(last), redact(next.params), "isParamsMatched : ", isParamsMatched);
  return isParamsMatched;
}
