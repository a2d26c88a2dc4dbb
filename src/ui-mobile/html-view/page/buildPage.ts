import { baseStyle, type PageLook } from "./baseStyle";
import { mathScript } from "./mathScript";
import { bridgeScript, heightScript, readableScript, scrollScript, widthScript } from "./pageScript";

export interface PageInputs extends PageLook {
  containerData?: string;
  /** One or more `<style>` elements. */
  containerCss?: string;
  containerScript?: string;
  isMathJax?: boolean;
  /** Maximum zoom factor. */
  zoomValue?: string | number;
  /** Base URL of the scripts that render formulas. */
  scriptHost?: string;
  reportsScroll?: boolean;
}

// Some embedded videos have a URL that starts with `//`. Such a URL takes the scheme of the page, but this page has no
// scheme.
const BARE_EMBED = /(\ssrc\s*=\s*["']?)(?=\/\/(?:www\.)?youtube(?:-nocookie)?\.com)/gi;

const completeEmbeds = (html: string) => html.replace(BARE_EMBED, "$1https:");

/** Builds a complete HTML page around a piece of HTML. */
export function buildPage(inputs: PageInputs): string {
  const { containerData = "", containerCss = "", containerScript = "", zoomValue, scriptHost = "" } = inputs;
  return `<!DOCTYPE html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=${zoomValue || 1}">
<script>${bridgeScript}${inputs.reportsScroll ? scrollScript : ""}</script>
${inputs.isMathJax ? mathScript(scriptHost) : ""}
<script src="jquery.js"></script>
${baseStyle(inputs)}${containerCss}</head>
<body><div id="formula">${completeEmbeds(containerData)}</div>
<script>${heightScript}${widthScript}${readableScript}</script>
<script>${containerScript}</script></body></html>`;
}
