import type { PressableProps } from "react-native";
import Pressable from "react-native-web/dist/exports/Pressable";
import { findNearControl } from "./nearControl";

let near: HTMLElement | undefined;

// Stores the control near which a press begins. If a drag, such as one that selects text, begins elsewhere and only
// ends near a control, it doesn't press the control.
addEventListener(
  "pointerdown",
  (event) => {
    near = findNearControl(event);
  },
  true,
);

addEventListener(
  "click",
  (event) => {
    if (!near || findNearControl(event) !== near) return;
    event.stopPropagation();
    event.preventDefault();
    near.click();
  },
  true,
);

function sidesOf(hitSlop: PressableProps["hitSlop"]): string {
  if (typeof hitSlop === "number") return `${hitSlop} ${hitSlop} ${hitSlop} ${hitSlop}`;
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop ?? {};
  return `${top} ${right} ${bottom} ${left}`;
}

/**
 * In browser builds, `metro.config.js` replaces React Native's `Pressable` with this component, because
 * `hitSlop` would have no effect there.
 */
export default function PressableWithSlop({ hitSlop, ...rest }: PressableProps) {
  return <Pressable {...rest} {...(hitSlop && { dataSet: { hitSlop: sidesOf(hitSlop) } })} />;
}
