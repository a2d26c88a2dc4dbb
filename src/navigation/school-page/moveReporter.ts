/**
 * Runs in each web page. The classroom moves between its pages without loading them anew, which a web view does not
 * report, so the page itself tells the app where it is.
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
