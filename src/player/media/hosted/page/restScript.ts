/** The message that pauses the video, in the format of `openBridge`. No response is expected. */
const pause = JSON.stringify({ id: -1, command: "pauseVideo", data: [], reply: false, status: "success" });

/**
 * In the background, a phone's web view keeps playing and doesn't receive messages of the app. So the page pauses the
 * video itself.
 */
export const restScript = `document.addEventListener("visibilitychange", () => {
  if (document.hidden && window.ReactNativeWebView)
    window.dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(pause)} }));
});`;
