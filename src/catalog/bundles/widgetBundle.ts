import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    widgetBundle: Record<string, unknown>;
  }
}

/** Widgets of the dashboard. */
export const widgetBundle = stateBundle("widgetBundle", {});
