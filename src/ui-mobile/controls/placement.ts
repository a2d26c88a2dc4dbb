import type { ViewStyle } from "react-native";

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The side of the anchor on which a popover opens. With "start" or "end", the popover is aligned with that edge of the
 * anchor.
 */
export type Placement =
  "top" | "bottom" | "left" | "right" | `${"top" | "bottom"} ${"start" | "end"}` | (string & {});

/** Minimum distance to the edges of the window. */
const MARGIN = 8;
/**
 * If there is less height than this on the wanted side of the anchor, the popover opens on the opposite side, provided
 * that there is more height on that side.
 */
const ENOUGH_HEIGHT = 220;
/**
 * If a popover centred on its anchor would have less width than this, it is aligned with an edge of the
 * anchor instead.
 */
const ENOUGH_WIDTH = 220;

interface Window {
  width: number;
  height: number;
  /** Heights of the system bars within the window. */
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
  /** Position of the popover's container. */
  box: ViewStyle;
  maxHeight: number;
  side: "above" | "below" | "beside";
}

export interface Wish {
  placement?: Placement;
  /** Makes the popover as wide as its anchor. */
  isFullWidth?: boolean;
  gap?: number;
  /**
   * Height of the content. Only needed if the content can't shrink or scroll. The popover then opens where this
   * height fits.
   */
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

export function placePopover(given: Frame, window: Window, wish: Wish = {}): Place {
  const { placement = "bottom", isFullWidth = false, gap = 4, height } = wish;
  const beside = besideAnchor(given, window, placement, gap);
  if (beside) return beside;
  const [start, end] = [MARGIN + (window.top ?? 0), endOf(window) - MARGIN];
  // After a rotation of the phone, the anchor may be outside the screen. The popover then opens at the nearest edge.
  const anchor = { ...given, y: Math.min(Math.max(given.y, start - given.height), end) };
  const below = end - anchor.y - anchor.height - gap;
  const above = anchor.y - gap - start;
  const across = horizontal(anchor, window, placement, isFullWidth);
  if (height && Math.max(above, below) < height) {
    // There isn't enough height above or below the anchor, so the popover covers its anchor. With the side
    // "beside", it has no arrow that points at the anchor.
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
