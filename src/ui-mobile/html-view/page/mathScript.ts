import { scriptValue } from "./escape";
import { heightScript } from "./pageScript";

const settings = {
  showMathMenu: false,
  messageStyle: "none",
  extensions: ["tex2jax.js", "fast-preview.js"],
  jax: ["input/TeX", "output/HTML-CSS", "output/PreviewHTML", "output/SVG"],
  tex2jax: {
    // A formula normally starts with `\(`, but in many stored texts the backslash is doubled.
    inlineMath: [
      ["\\\\(", "\\\\)"],
      ["\\(", "\\)"],
    ],
    displayMath: [
      ["\\\\[", "\\\\]"],
      ["\\[", "\\]"],
    ],
    processEscapes: true,
  },
  "HTML-CSS": { linebreaks: { automatic: true, width: "container" } },
  TeX: { extensions: ["AMSmath.js", "AMSsymbols.js", "noErrors.js", "noUndefined.js"] },
};

const afterTypesetting = `
MathJax.Hub.Queue(function () {
  ${heightScript.trim()}
  var question = document.getElementById("qInstruction");
  if (question) question.classList.add("bottom_fade");
  document.getElementById("formula").style.visibility = "";
});`;

// The script is loaded after the page, so that a slow host doesn't delay the text.
const loader = (address: string) => `
window.addEventListener("load", function () {
  var script = document.createElement("script");
  script.src = ${scriptValue(address)};
  document.head.appendChild(script);
});`;

/** Renders the formulas of a page with scripts from `host`. Without a host, formulas stay plain text. */
export const mathScript = (host: string): string =>
  host &&
  `<script type="text/x-mathjax-config">MathJax.Hub.Config(${scriptValue(settings)});${afterTypesetting}</script>
<script>${loader(`${host}/ajax/libs/mathjax/2.7.1/MathJax.js`)}</script>`;
