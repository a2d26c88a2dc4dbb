import type { ViewStyle } from "react-native";

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where a popover opens, seen from its anchor; with "start" or "end" it lines up with that edge. */
export type Placement =
  "top" | "bottom" | "left" | "right" | `${"top" | "bottom"} ${"start" | "end"}` | (string & {});

/** Free space kept to the edges of the window. */
const MARGIN = 8;
/** What fits into less height than this is better opened on the anchor's other side. */
const ENOUGH_HEIGHT = 220;
/** What is narrower than this is lined up with the anchor's edge instead of its middle. */
const ENOUGH_WIDTH = 220;

interface Window {
  width: number;
  height: number;
  /** What the system's bars take of it. */
  top?: number;
  bottom?: number;
}

function horizontal(anchor: Frame, window: Window, placement: Placement, isFullWidth: boolean): ViewStyle {
  const left = Math.max(MARGIN, anchor.x);
  const right = Math.max(MARGIN, window.width - anchor.x - anchor.width);
  if (isFullWidth) return { left, right, alignItems: "stretch" };
  const middle = anchor.x + anchor.width / 2;
  const half = Math.min(middle, window.width - middle) - MARGIN;
  const [, edge] = placement.split(" ");
  if (!edge && half * 2 >= ENOUGH_WIDTH)
    return { left: middle - half, right: window.width - middle - half, alignItems: "center" };
  const isAtStart = edge ? edge === "start" : middle < window.width / 2;
  return isAtStart
    ? { left, right: MARGIN, alignItems: "flex-start" }
    : { left: MARGIN, right, alignItems: "flex-end" };
}

const endOf = ({ height, bottom = 0 }: Window) => height - bottom;

export interface Place {
  /** The box in which the popover stands. */
  box: ViewStyle;
  maxHeight: number;
  side: "above" | "below" | "beside";
}

export interface Wish {
  placement?: Placement;
  /** As wide as the anchor. */
  isFullWidth?: boolean;
  gap?: number;
  /** Height of content that can't shrink or scroll. */
  height?: number;
}

function besideAnchor(anchor: Frame, window: Window, placement: Placement, gap: number): Place | undefined {
  const isRight = placement.startsWith("right");
  if (!isRight && !placement.startsWith("left")) return undefined;
  const room = isRight ? window.width - anchor.x - anchor.width : anchor.x;
  if (room < ENOUGH_WIDTH / 2) return undefined;
  const box: ViewStyle = isRight
    ? { left: anchor.x + anchor.width + gap, right: MARGIN, alignItems: "flex-start" }
    : { left: MARGIN, right: window.width - anchor.x + gap, alignItems: "flex-end" };
  return { box: { ...box, top: anchor.y }, maxHeight: endOf(window) - anchor.y - MARGIN, side: "beside" };
}

/** Places a popover at its anchor, on the other side where there is too little room on the wanted one. */
export function placePopover(given: Frame, window: Window, wish: Wish = {}): Place {
  const { placement = "bottom", isFullWidth = false, gap = 4, height } = wish;
  const beside = besideAnchor(given, window, placement, gap);
  if (beside) return beside;
  const [start, end] = [MARGIN + (window.top ?? 0), endOf(window) - MARGIN];
  // Once a phone is turned, the anchor may stand out of sight. The popover then opens at the edge beyond which it stands.
  const anchor = { ...given, y: Math.min(Math.max(given.y, start - given.height), end) };
  const below = end - anchor.y - anchor.height - gap;
  const above = anchor.y - gap - start;
  const across = horizontal(anchor, window, placement, isFullWidth);
  if (height && Math.max(above, below) < height) {
    // Neither side holds it whole, so it covers the anchor.
    const top = Math.max(start, end - height);
    return { box: { ...across, top }, maxHeight: end - top, side: "beside" };
  }
  const wantsAbove = placement.startsWith("top");
  const [wanted, other] = wantsAbove ? [above, below] : [below, above];
  const isAbove = wanted < (height ?? ENOUGH_HEIGHT) && other > wanted ? !wantsAbove : wantsAbove;
  return isAbove
    ? { box: { ...across, bottom: window.height - anchor.y + gap }, maxHeight: above, side: "above" }
    : { box: { ...across, top: anchor.y + anchor.height + gap }, maxHeight: below, side: "below" };
}
