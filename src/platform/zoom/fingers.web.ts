import type { ZoomViewProps } from "./contract";
import { keepIn, type Place, pinch } from "./place";

export interface Followed {
  /** Centres the content at the given scale. */
  rest(scale: number): void;
  end(): void;
}

interface Point {
  x: number;
  y: number;
}

/** Minimum length of a drag in pixels. Shorter movements count as taps or clicks. */
const SHORTEST_DRAG = 4;
const WHEEL_STEPS = 300;

const spanOf = ([one, other]: Point[]) => ({
  middle: { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 },
  distance: Math.hypot(one.x - other.x, one.y - other.y),
});

/** Moves and zooms the only child of a view with fingers, the mouse and the wheel. */
export function followFingers(view: HTMLElement, getProps: () => ZoomViewProps): Followed {
  const content = view.firstElementChild as HTMLElement;
  const fingers = new Map<number, Point>();
  let place: Place = { scale: 1, x: 0, y: 0 };
  let hasMoved = false;

  const put = (next: Place, isSlow = false) => {
    place = next;
    content.style.transition = isSlow ? "transform 0.2s" : "";
    content.style.transform = `translate(${place.x}px, ${place.y}px) scale(${place.scale})`;
    // At the original size, horizontal drags scroll the surrounding pager. Two fingers always zoom.
    view.style.touchAction = place.scale > 1 ? "none" : "pan-x";
  };
  const enlarge = (factor: number, from: Point, to = from) => {
    put(pinch(place, factor, from, to, getProps()));
    getProps().onScale?.(place.scale);
  };
  const pointOf = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top, width, height } = view.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  };

  const onDown = (event: PointerEvent) => {
    if (!fingers.size) hasMoved = false;
    fingers.set(event.pointerId, pointOf(event));
  };
  const onMove = (event: PointerEvent) => {
    const was = fingers.get(event.pointerId);
    if (!was) return;
    const now = pointOf(event);
    const isDrag = hasMoved || Math.hypot(now.x - was.x, now.y - was.y) >= SHORTEST_DRAG;
    if (fingers.size === 2) {
      const before = spanOf([...fingers.values()]);
      fingers.set(event.pointerId, now);
      const after = spanOf([...fingers.values()]);
      hasMoved = true;
      enlarge(after.distance / (before.distance || 1), before.middle, after.middle);
    } else if (place.scale > 1 && isDrag) {
      fingers.set(event.pointerId, now);
      hasMoved = true;
      put(keepIn({ ...place, x: place.x + now.x - was.x, y: place.y + now.y - was.y }, getProps()));
    }
  };
  const onUp = ({ pointerId }: PointerEvent) => fingers.delete(pointerId);
  const onWheel = (event: WheelEvent) => {
    // Horizontal scrolling turns the pages of the surrounding pager.
    if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return;
    event.preventDefault();
    enlarge(Math.exp(-event.deltaY / WHEEL_STEPS), pointOf(event));
  };
  // A gesture that has moved the content must not count as a swipe of the surrounding pager, nor as a tap.
  const keepMove = (event: Event) => hasMoved && event.stopPropagation();
  const useUp = (event: Event) => hasMoved && event.preventDefault();

  const listeners: [string, (event: never) => void][] = [
    ["pointerdown", onDown],
    ["pointermove", onMove],
    ["pointerup", onUp],
    ["pointercancel", onUp],
    ["pointerleave", onUp],
    ["wheel", onWheel],
    ["mousemove", keepMove],
    ["touchmove", keepMove],
    ["click", keepMove],
    ["mouseup", useUp],
    ["touchend", useUp],
  ];
  for (const [name, listener] of listeners)
    view.addEventListener(name, listener as EventListener, { passive: false });
  return {
    rest: (scale) => {
      put({ scale, x: 0, y: 0 }, true);
      getProps().onScale?.(scale);
    },
    end: () => {
      for (const [name, listener] of listeners) view.removeEventListener(name, listener as EventListener);
    },
  };
}
