/*
 * Runs the contrast script in a DOM on one paragraph and reads the colour left in its inline
 * style.
 */
import { readableScript } from "./pageScript";

const white = "rgb(255, 255, 255)";
const black = "rgb(0, 0, 0)";
const red = "rgb(255, 0, 0)";
/**
 * Yellow has a luminance of about 0.98. White text (1.05) gives a ratio of 1.07, below 2.5, and is
 * replaced; black (0.05) gives about 20 and stays.
 */
const onYellow = "background-color: rgb(255, 255, 0)";

test.each([
  ["black becomes white on a dark page", white, black, white],
  ["red stays red on a dark page", white, red, red],
  ["black on yellow stays black on a dark page", white, `${black}; ${onYellow}`, black],
  ["white on yellow becomes black on a dark page", white, `${white}; ${onYellow}`, "black"],
  ["black stays black on a light page", black, black, black],
])("the colour of pasted text: %s", (_, page, own, shown) => {
  document.documentElement.style.color = page;
  document.body.innerHTML = `<p style="color: ${own}">Moss</p>`;
  const script = document.createElement("script");
  script.textContent = readableScript;
  // Inserting the element runs the script, so the colours must be set before.
  document.head.replaceChildren(script);
  expect(document.querySelector("p")?.style.color).toBe(shown);
});
