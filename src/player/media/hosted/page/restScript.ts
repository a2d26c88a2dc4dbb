/** The message by which the app pauses the film, as `openBridge` writes it; nobody waits for its answer. */
const pause = JSON.stringify({ id: -1, command: "pauseVideo", data: [], reply: false, status: "success" });

/**
 * A phone's web view plays on when the app has been left, and hears nothing of the app before that is in front again: so
 * the page itself has its film paused.
 */
export const restScript = `document.addEventListener("visibilitychange", () => {
  if (document.hidden && window.ReactNativeWebView)
    window.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(pause)} }));
});`;
