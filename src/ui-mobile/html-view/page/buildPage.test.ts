import { buildPage } from "./buildPage";

test("all embeds without a scheme get one, also without quotes", () => {
  const embeds = `<iframe src="//www.youtube.com/embed/a"></iframe><iframe src=//youtube.com/embed/b></iframe>
<img src="//pictures.example/c.png">`;
  const page = buildPage({ containerData: embeds });
  expect(page).toContain('src="https://www.youtube.com/embed/a"');
  expect(page).toContain("src=https://youtube.com/embed/b");
  expect(page).toContain('src="//pictures.example/c.png"');
});

test("formulas begin at a backslash and a bracket, never at a bracket alone", () => {
  const page = buildPage({ isMathJax: true, scriptHost: "https://scripts.example" });
  const [, settings] = /MathJax\.Hub\.Config\((.*?)\);\n/.exec(page) ?? [];
  const { inlineMath, displayMath } = JSON.parse(settings).tex2jax;
  expect([...inlineMath, ...displayMath].map(([start]) => start)).toEqual(["\\\\(", "\\(", "\\\\[", "\\["]);
});

test("a script host that doesn't answer holds up neither the text nor the end of loading", () => {
  const page = buildPage({ isMathJax: true, scriptHost: "https://scripts.example", containerData: "Text" });
  const loadedAtOnce = [...page.matchAll(/<script[^>]*\ssrc="([^"]*)"/g)].map(([, address]) => address);
  expect(loadedAtOnce).toEqual(["jquery.js"]);
});
