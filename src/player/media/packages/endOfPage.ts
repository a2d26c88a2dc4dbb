/** Script for articles. It tells the app when the learner has scrolled to the end. */
export const getJSCodeForEndOfPageDetection = (): string => `(() => {
  const tell = () => (window.ReactNativeWebView || window).postMessage('{"event":"completed"}');
  const isAtEnd = () => window.innerHeight + window.pageYOffset >= document.body.offsetHeight - 4;
  window.addEventListener("scroll", () => { if (isAtEnd()) tell(); });
  setTimeout(() => { if (document.readyState === "complete" && isAtEnd()) tell(); }, 2000);
})();
true;`;
