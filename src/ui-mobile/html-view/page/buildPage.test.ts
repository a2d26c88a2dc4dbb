/*
 * Checks the HTML string that `buildPage` returns without loading it in a browser: video
 * addresses, formula delimiters and the scripts that hold up loading.
 */
import { buildPage } from "./buildPage";

test("embedded videos without a scheme in their URL get one, with and without quotes", () => {
  const embeds = `<iframe src="//www.youtube.com/embed/a"></iframe><iframe src=//youtube.com/embed/b></iframe>
<img src="//pictures.example/c.png">`;
  const page = buildPage({ containerData: embeds });
  expect(page).toContain('src="https://www.youtube.com/embed/a"');
  expect(page).toContain("src=https://youtube.com/embed/b");
  expect(page).toContain('src="//pictures.example/c.png"');
});

test("formulas start with a backslash and a bracket, never with a bracket alone", () => {
  const page = buildPage({ isMathJax: true, scriptHost: "https://scripts.example" });
  // The settings are one line of JSON from `scriptValue`, and `mathScript` starts a new line right
  // after `);`, so the captured group can be parsed.
  const [, settings] = /MathJax\.Hub\.Config\((.*?)\);\n/.exec(page) ?? [];
  const { inlineMath, displayMath } = JSON.parse(settings).tex2jax;
  expect([...inlineMath, ...displayMath].map(([start]) => start)).toEqual(["\\\\(", "\\(", "\\\\[", "\\["]);
});

test("a page loads without waiting for the host of the formula scripts", () => {
  const page = buildPage({ isMathJax: true, scriptHost: "https://scripts.example", containerData: "Text" });
  // Finds only `src` attributes in the markup. The address of MathJax is set by an inline script
  // after the load event.
  const loadedAtOnce = [...page.matchAll(/<script[^>]*\ssrc="([^"]*)"/g)].map(([, address]) => address);
  expect(loadedAtOnce).toEqual(["jquery.js"]);
});
