/*
 * Sanitises all 3,375 ordered triples of 15 markup pieces, mixed with a fixed image and script,
 * and lets the DOM's own parser judge the result.
 */
import { safeHtml } from "./safeHtml";

test("a browser finds no scripts or event handlers in sanitised HTML, whatever markup it mixes", () => {
  const pieces = [
    ..."<>/\"' ",
    "\\(",
    "\\)",
    "$$",
    "<!--",
    "-->",
    "</p>",
    "<i title=",
    "<script>x</script>",
    "<img src=x onerror=y>",
  ];
  const found = pieces.flatMap((first) =>
    pieces.flatMap((second) =>
      pieces.flatMap((third) => {
        const written = `${first}${second}<img src=x onerror=y>${third}<script>x</script>${first}`;
        document.body.innerHTML = safeHtml(written);
        // Returns the input, so a failure shows the markup responsible.
        return document.querySelector("body :not(img, i, p), [onerror]") ? [written] : [];
      }),
    ),
  );
  expect(found).toEqual([]);
});
