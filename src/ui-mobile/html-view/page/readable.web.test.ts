import { readableScript } from "./pageScript";

const white = "rgb(255, 255, 255)";
const black = "rgb(0, 0, 0)";
const red = "rgb(255, 0, 0)";
const onYellow = "background-color: rgb(255, 255, 0)";

test.each([
  ["black ones are white", white, black, white],
  ["red ones stay red", white, red, red],
  ["black ones on yellow stay black", white, `${black}; ${onYellow}`, black],
  ["white ones on yellow are black", white, `${white}; ${onYellow}`, "black"],
  ["on a light page black ones stay black", black, black, black],
])("of pasted words %s", (_, page, own, shown) => {
  document.documentElement.style.color = page;
  document.body.innerHTML = `<p style="color: ${own}">Moss</p>`;
  const script = document.createElement("script");
  script.textContent = readableScript;
  document.head.replaceChildren(script);
  expect(document.querySelector("p")?.style.color).toBe(shown);
});
