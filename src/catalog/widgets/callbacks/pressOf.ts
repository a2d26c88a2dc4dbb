import { type WidgetActionTypes, widgetActionTypes } from "@/core/enums";
import type { WidgetConfig } from "../models";

/**
 * Handles a press on a widget. The action type (`kind`) decides whether the press opens another screen, changes the
 * current screen, or fetches data.
 */
export const pressOf =
  <Pressed extends object>(
    config: WidgetConfig | undefined,
    leadOn: (pressed: Pressed) => unknown,
    own: (pressed: Pressed) => readonly unknown[] = () => [],
  ) =>
  (kind: WidgetActionTypes, pressed: Pressed, onUIStateChange?: (pressed: object) => unknown): void => {
    if (kind === widgetActionTypes.NAVIGATE_ACTION) leadOn(pressed);
    if (kind === widgetActionTypes.STATE_ACTION) {
      config?.onStateChange?.(pressed);
      onUIStateChange?.(pressed);
    }
    if (kind === widgetActionTypes.FETCH_ACTION) {
      const { actionCreator, args } = config?.fetchType ?? {};
      (actionCreator as ((...given: unknown[]) => unknown) | undefined)?.(...(args ?? own(pressed)));
    }
  };
