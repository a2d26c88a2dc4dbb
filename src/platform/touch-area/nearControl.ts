const CONTROLS = "[tabindex], a, input, textarea";

/** How far a value lies outside a range. */
const beyond = (value: number, from: number, to: number) => Math.max(from - value, value - to, 0);

/** Distance of a press from a control; infinite outside the control's `hitSlop`. */
function distanceTo(control: HTMLElement, box: DOMRect, { clientX: x, clientY: y }: MouseEvent): number {
  const [top, right, bottom, left] = (control.dataset.hitSlop as string).split(" ").map(Number);
  const isOutside =
    beyond(x, box.left - left, box.right + right) || beyond(y, box.top - top, box.bottom + bottom);
  return isOutside
    ? Number.POSITIVE_INFINITY
    : Math.hypot(beyond(x, box.left, box.right), beyond(y, box.top, box.bottom));
}

/** As on phones, a view that clips its content also clips the touch areas in it. */
function isClipped(control: Element, { clientX: x, clientY: y }: MouseEvent): boolean {
  for (let view = control.parentElement; view; view = view.parentElement) {
    const { left, right, top, bottom } = view.getBoundingClientRect();
    const isOutside = beyond(x, left, right) || beyond(y, top, bottom);
    if (isOutside && getComputedStyle(view).overflow !== "visible") return true;
  }
  return false;
}

const surrounds = (outer: DOMRect, inner: DOMRect) =>
  outer.left <= inner.left &&
  outer.right >= inner.right &&
  outer.top <= inner.top &&
  outer.bottom >= inner.bottom;

const isUncovered = (control: Element, { left, top, width, height }: DOMRect) =>
  control.contains(document.elementFromPoint(left + width / 2, top + height / 2));

/**
 * For a press beside a control, returns the nearest control whose `hitSlop` contains the press. As on phones,
 * views that are drawn after the control cover its `hitSlop`. A press on another control is only redirected
 * if this other control surrounds the nearest one, as a card surrounds its buttons.
 */
export function findNearControl(event: MouseEvent): HTMLElement | undefined {
  const pressed = event.target as Element;
  const ground = pressed.closest(CONTROLS)?.getBoundingClientRect();
  let nearest: HTMLElement | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const control of document.querySelectorAll<HTMLElement>("[data-hit-slop]:not([aria-disabled=true])")) {
    if (!(pressed.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING)) continue;
    const box = control.getBoundingClientRect();
    const distance = distanceTo(control, box, event);
    if (distance >= least || (ground && !surrounds(ground, box))) continue;
    if (isClipped(control, event) || !isUncovered(control, box)) continue;
    nearest = control;
    least = distance;
  }
  return nearest;
}
