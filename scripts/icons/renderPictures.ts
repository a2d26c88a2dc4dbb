/**
 * Creates the app's missing picture files: those that all schools share, and those of the school that
 * SCHOOL_BUILD names. To redraw a picture, delete its file first.
 */
import { existsSync, mkdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { chromium, type Page } from "@playwright/test";
import { findChromium } from "../lib/chromium.mjs";
import { brandPictures } from "./pictures/brands";
import { defaultPictures } from "./pictures/defaults";
import type { Picture } from "./pictures/picture";
import { schoolPictures } from "./pictures/school";

/**
 * The path is relative, so the script must run from the project's root.
 */
const font = readFileSync("public/fonts/DMSans-Bold.ttf").toString("base64");
/**
 * A page filled by `setContent` has no folder to load files from, so the font is embedded. Without
 * margins, the drawing starts exactly at the viewport's corner.
 */
const style = `<style>@font-face{font-family:"DM Sans";src:url(data:font/ttf;base64,${font})}body{margin:0}svg{display:block}</style>`;

async function render(page: Page, folder: string, { file, width, height, svg }: Picture) {
  const path = join(folder, file);
  if (existsSync(path)) return;
  mkdirSync(dirname(path), { recursive: true });
  // The screenshot covers just the viewport, so this sets the picture's size.
  await page.setViewportSize({ width, height });
  await page.setContent(style + svg);
  // Fonts load asynchronously. An earlier screenshot could show text in a fallback font.
  await page.evaluate("document.fonts.ready");
  const jpeg = file.endsWith(".jpeg");
  console.log(path);
  // JPEG has no transparency. Other pictures keep a transparent background.
  await page.screenshot(jpeg ? { path, type: "jpeg", quality: 90 } : { path, omitBackground: true });
}

async function main() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const picture of [...brandPictures, ...defaultPictures]) await render(page, "src/assets", picture);
  // This must happen before the drawing, because afterwards the new files exist too and would be
  // reported as kept.
  const kept = schoolPictures.map(({ file }) => file).filter((file) => existsSync(file));
  for (const picture of schoolPictures) await render(page, ".", picture);
  await browser.close();
  if (kept.length)
    console.log(
      `Already there and not drawn. Delete those that you want in new colours:\n${kept.join("\n")}`,
    );
}

main();
