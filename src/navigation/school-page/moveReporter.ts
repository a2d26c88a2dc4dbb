/**
 * Injected into each web page. The school's website changes its URL without loading a new page. A web view
 * doesn't report this, so this script sends the new URL to the app.
 */
export const moveReporter = `(function (history) {
  ["pushState", "replaceState"].forEach(function (name) {
    var move = history[name];
    history[name] = function () {
      var result = move.apply(history, arguments);
      window.ReactNativeWebView.postMessage(JSON.stringify({ url: window.location.href }));
      return result;
    };
  });
})(window.history);`;
