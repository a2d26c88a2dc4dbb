/**
 * Makes an embedded page behave as in a phone's web view: runs scripts that the app sends, passes messages to the
 * app, and reports whether there is a page to go back to.
 */
export const asWebView = `<script>
if (parent !== window) {
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };
  addEventListener("message", (e) => { if (e.source === parent && e.data?.runScript) (0, eval)(e.data.runScript); });
  const tellHistory = () => parent.postMessage({ canGoBack: Boolean(window.navigation?.canGoBack) }, "*");
  window.navigation?.addEventListener("currententrychange", tellHistory);
  tellHistory();
}
</script>`;

/** Lets a page send messages to the app. Buttons send the message in their `data-message` attribute. */
export const toApp = `
const tell = (text) => {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.postMessage(text, "*");
};
addEventListener("click", ({ target }) => {
  if (target.dataset.message) tell(target.dataset.message);
});`;

const toAttribute = (message: object) =>
  JSON.stringify(message).replace(/&/g, "&amp;").replace(/"/g, "&quot;").replace(/</g, "&lt;");

export const messageButton = (label: string, message: object, look = "") =>
  `<button class="${look}" data-message="${toAttribute(message)}">${label}</button>`;

export const supplement = (label: string, supplementLessonId: number) =>
  messageButton(label, { event: "onSupplementPlayerOpen", data: { supplementLessonId } }, "quiet");
