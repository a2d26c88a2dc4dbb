const WATCH_INTERVAL = 500;

/** Opens a test in a separate browser window. Only used in web builds. */
export function openingTestInNewWindow(testId: number | string, lessonId: number | string) {
  const { availWidth, availHeight } = window.screen;
  const address = `/learn/mock-test/${testId}?id=${testId}&mode=0&qId=0&resultType=1&lessonId=${lessonId}`;
  const features =
    "channelmode=1,toolbar=no,scrollbars=no,resizable=no,top=0,left=0,fullscreen=yes,location=no,menubar=no,status=0," +
    `width=${availWidth},height=${availWidth}`;
  const openedWindow = window.open(address, "_blank", features);
  const extraWidth = availWidth - (openedWindow?.outerWidth ?? availWidth);
  const extraHeight = availHeight - (openedWindow?.outerHeight ?? availHeight);
  openedWindow?.resizeBy(extraWidth, extraHeight);
  return { openedWindow, extraWidth, extraHeight };
}

/** Opens a test in a separate window and calls `onClosed` when the window is closed. */
export function openQuizPlayer<T>(
  testId: number | string | undefined,
  onClosed?: (argument: T) => void,
  closedArgument?: T,
  lessonId: number | string = "",
): void {
  if (!testId || typeof window?.open !== "function") return;
  const { openedWindow } = openingTestInNewWindow(testId, lessonId);
  if (!onClosed) return;
  const watch = setInterval(() => {
    if (openedWindow && !openedWindow.closed) return;
    clearInterval(watch);
    onClosed(closedArgument as T);
  }, WATCH_INTERVAL);
}
