/*
 * Collects its findings inside the browser and returns one message per fault, so an empty array
 * means that none was found. For each text node it builds the background from the element's
 * ancestors, lays the text colour over it and compares the two brightnesses. The helpers live
 * inside the callback because Playwright sends its source to the page, where this module's scope
 * doesn't exist.
 */
import type { Page } from "@playwright/test";

/**
 * Finds visible texts that are hard to read: with a contrast below 4.5 to 1, or cut off at the window's edge. Ignores
 * texts over images, texts of disabled controls, and texts that are covered by another layer.
 */
export const unreadable = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    type Rgba = [number, number, number, number];
    // "rgb(1, 2, 3)" has no fourth number and so gets an alpha of 1.
    const read = (color: string): Rgba => {
      const [red = 0, green = 0, blue = 0, alpha = 1] = color.match(/[\d.]+/g)?.map(Number) ?? [];
      return [red, green, blue, alpha];
    };
    // The result counts as opaque, which holds as long as the lower colour is. Black with alpha
    // 0.5 over white gives 127.5 for each part.
    const lay = (above: Rgba, below: Rgba): Rgba => {
      const mix = (part: 0 | 1 | 2) => above[part] * above[3] + below[part] * (1 - above[3]);
      return [mix(0), mix(1), mix(2), 1];
    };
    // The added 0.05 lets two results be divided directly: white gives 1.05, black 0.05, and their
    // contrast is 21.
    const light = (color: Rgba) => {
      const [red, green, blue] = color.map((part) =>
        part / 255 <= 0.04045 ? part / 3294.6 : ((part / 255 + 0.055) / 1.055) ** 2.4,
      );
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
    };
    const above = (element: Element): Element[] =>
      element.parentElement ? [element, ...above(element.parentElement)] : [element];
    const groundOf = (element: Element) =>
      above(element)
        .map((one) => read(getComputedStyle(one).backgroundColor))
        .reduceRight<Rgba>((below, color) => lay(color, below), [255, 255, 255, 1]);

    const faults: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const words = texts.currentNode.textContent?.trim();
      const element = texts.currentNode.parentElement;
      if (!words || !element || element.closest("[aria-disabled=true], [aria-hidden=true]")) continue;
      const { left, right, top, height } = element.getBoundingClientRect();
      // For a point outside the window this list is empty, so texts that are scrolled away are
      // skipped as covered.
      const inFront = document.elementsFromPoint((left + right) / 2, top + height / 2);
      const isCovered = !inFront[0] || !(element.contains(inFront[0]) || inFront[0].contains(element));
      if (isCovered || inFront.some((one) => one.matches("img, svg, [style*='background-image']"))) continue;
      const ground = groundOf(element);
      const levels = [light(ground), light(lay(read(getComputedStyle(element).color), ground))];
      const contrast = Math.max(...levels) / Math.min(...levels);
      if (contrast < 4.5) faults.push(`"${words}" has a contrast of ${contrast.toFixed(1)}`);
      if (left < -1 || right > innerWidth + 1) faults.push(`"${words}" runs off the window`);
    }
    return faults;
  });
