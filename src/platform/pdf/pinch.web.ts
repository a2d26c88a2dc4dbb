import { type RefObject, useEffect } from "react";
import { MAX_ZOOM } from "./contract";

/** Delay after the last zoom change before the pages are rendered at the new size. */
const SETTLED_MS = 200;

const between = ([one, other]: TouchList | Touch[]) => ({
  distance: Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY),
  x: (one.clientX + other.clientX) / 2,
  y: (one.clientY + other.clientY) / 2,
});

/**
 * Zooms the content of a scrolling element with two fingers, or with a pinch on a touch pad, which browsers report as a
 * wheel event. All sizes in the content are multiplied by the CSS variable `--zoom`. The scroll offset is adjusted, so
 * that the point between the fingers stays in place.
 */
export function usePinch(frame: RefObject<HTMLElement | null>, onSettled: (zoom: number) => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the listeners stay until the element is unmounted
  useEffect(() => {
    const view = frame.current;
    if (!view) return;
    let zoom = 1;
    let timer: ReturnType<typeof setTimeout>;
    let last: ReturnType<typeof between> | undefined;

    const zoomBy = (factor: number, clientX: number, clientY: number) => {
      const next = Math.min(MAX_ZOOM, Math.max(1, zoom * factor));
      const { left, top } = view.getBoundingClientRect();
      const [x, y] = [clientX - left, clientY - top];
      const place = [((view.scrollLeft + x) / zoom) * next - x, ((view.scrollTop + y) / zoom) * next - y];
      zoom = next;
      view.style.setProperty("--zoom", String(zoom));
      view.scrollTo(place[0], place[1]);
      clearTimeout(timer);
      timer = setTimeout(() => onSettled(zoom), SETTLED_MS);
    };
    const onTouch = (event: TouchEvent) => {
      const fingers = event.touches.length === 2 ? between(event.touches) : undefined;
      if (fingers && last) zoomBy(fingers.distance / last.distance, fingers.x, fingers.y);
      if (fingers) event.preventDefault();
      last = fingers;
    };
    const onWheel = (event: WheelEvent) => {
      if (!event.ctrlKey) return;
      event.preventDefault();
      zoomBy(Math.exp(-event.deltaY / 100), event.clientX, event.clientY);
    };
    const touches = ["touchstart", "touchmove", "touchend", "touchcancel"] as const;
    for (const name of touches) view.addEventListener(name, onTouch, { passive: false });
    view.addEventListener("wheel", onWheel, { passive: false });
    return () => {
      clearTimeout(timer);
      for (const name of touches) view.removeEventListener(name, onTouch);
      view.removeEventListener("wheel", onWheel);
    };
  }, []);
}
