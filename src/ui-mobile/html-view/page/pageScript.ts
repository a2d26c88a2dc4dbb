/**
 * Runs first in every page. `WebViewBridge` is how the page and the app talk; a tap on a link leaves the page alone
 * and tells the app the address as it was written, so that a relative one stays without effect.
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

/** Tells the app how high the content is; also run by the app once everything has loaded. */
export const heightScript = `
WebViewBridge.send(JSON.stringify({ height: document.getElementById("formula").offsetHeight }));`;

/** In a narrower window the content grows. The window's height says nothing: it follows the content. */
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
 * Texts that were pasted with colours of their own are made for white paper. On a dark page those that can hardly be
 * seen take another colour; red stays red.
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
