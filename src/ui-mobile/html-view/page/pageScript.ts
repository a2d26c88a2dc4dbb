/**
 * Runs before all other scripts of a page. The page and the app exchange messages through `WebViewBridge`. When a link
 * is pressed, the page doesn't open it, but sends the text of its `href` to the app. The app ignores relative URLs.
 */
export const bridgeScript = `
window.WebViewBridge = {
  send: function (text) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else window.postMessage(text, "*");
  },
  onMessage: function (text) {
    var message = JSON.parse(text);
    if (message.event === "hideKeyboard" && document.activeElement) document.activeElement.blur();
    if (typeof window.updateUpload === "function") window.updateUpload(text);
    if (typeof window.downloadProgress === "function") window.downloadProgress(text);
  }
};
window.addEventListener("click", function (event) {
  var link = event.target.closest && event.target.closest("a, area, [href]");
  var address = link && (link.getAttribute("href") || link.getAttribute("xlink:href"));
  if (!address) return;
  event.preventDefault();
  event.stopPropagation();
  WebViewBridge.send(JSON.stringify({ externalLink: address }));
});`;

/**
 * Sends the height of the content to the app. The app runs this script a second time when the whole page has loaded,
 * including its images.
 */
export const heightScript = `
WebViewBridge.send(JSON.stringify({ height: document.getElementById("formula").offsetHeight }));`;

/**
 * Sends the height of the content again when the window's width has changed. A change of the window's height is
 * ignored, because the app sets this height from the content.
 */
export const widthScript = `
(function (width) {
  window.addEventListener("resize", function () {
    if (window.innerWidth === width) return;
    width = window.innerWidth;${heightScript}
  });
})(window.innerWidth);`;

export const scrollScript = `
window.addEventListener("scroll", function () { WebViewBridge.send('{"scrolled":true}'); }, { passive: true });`;

/**
 * Pasted text often has colours for a white background. On a dark page, this script replaces text colours that have too
 * little contrast. Colours with enough contrast, such as red, stay.
 */
export const readableScript = `
(function () {
  function light(color) {
    var parts = color.match(/[\\d.]+/g) || [];
    var level = function (part, share) { return share * Math.pow(part / 255, 2.2); };
    if (parts[3] < 0.5) return undefined;
    return level(parts[0], 0.2126) + level(parts[1], 0.7152) + level(parts[2], 0.0722) + 0.05;
  }
  function groundOf(element) {
    if (!element) return 0.06;
    return light(getComputedStyle(element).backgroundColor) || groundOf(element.parentElement);
  }
  var own = getComputedStyle(document.documentElement).color;
  if (light(own) < 0.3) return;
  document.querySelectorAll("[style*=color], [style*=background], [color], [bgcolor]").forEach(function (one) {
    var ground = groundOf(one);
    var text = light(getComputedStyle(one).color);
    if (Math.max(ground, text) / Math.min(ground, text) > 2.5) return;
    one.style.setProperty("color", ground > 0.3 ? "black" : own, "important");
  });
})();`;
