/** The message with which the app pauses the video. The app ignores the response, because of the id -1. */
const pause = JSON.stringify({ id: -1, command: "pauseVideo", data: [], reply: false, status: "success" });

/**
 * In the background, a phone's web view keeps playing and doesn't receive messages of the app. So the page pauses the
 * video itself.
 */
export const restScript = `document.addEventListener("visibilitychange", () => {
  if (document.hidden && window.ReactNativeWebView)
    window.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(pause)} }));
});`;
