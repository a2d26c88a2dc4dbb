// A phone's web view passes drags on to the surrounding views, but an iframe doesn't. So the page in the iframe reports
// drags to the app. Without these reports, the surrounding views couldn't be pulled or swiped.
export const TOUCH_REPORTS = `{
  let start = null;
  const report = (touch, { clientX, clientY }) => parent.postMessage({ touch, x: clientX, y: clientY }, '*');
  const follow = ({ type, changedTouches: [finger] }) => {
    if (type === 'touchmove' && start) report('touchstart', start);
    if (type === 'touchmove' || (type !== 'touchstart' && !start)) report(type, finger);
    start = type === 'touchstart' ? finger : null;
  };
  for (const type of ['touchmove', 'touchend', 'touchcancel', 'touchstart'])
    addEventListener(type, follow, { passive: true });
}`;

interface TouchReport {
  touch: "touchstart" | "touchmove" | "touchend" | "touchcancel";
  x: number;
  y: number;
}

export const isTouchReport = (data: unknown): data is TouchReport =>
  typeof data === "object" && data !== null && "touch" in data && /^touch[a-z]+$/.test(String(data.touch));

/** Dispatches a touch of the page on the iframe element, so that it bubbles up to the surrounding views. */
export function repeatTouch(frame: HTMLIFrameElement, { touch, x, y }: TouchReport): void {
  const { left, top } = frame.getBoundingClientRect();
  const [clientX, clientY] = [left + x, top + y];
  const place = { clientX, clientY, pageX: clientX + scrollX, pageY: clientY + scrollY };
  const finger = { identifier: 0, force: 1, target: frame, ...place };
  const hasLeft = touch === "touchend" || touch === "touchcancel";
  const event = new Event(touch, { bubbles: true, cancelable: true });
  frame.dispatchEvent(
    Object.assign(event, { touches: hasLeft ? [] : [finger], changedTouches: [finger], targetTouches: [] }),
  );
}
