import { useEffect, useState } from "react";
import type { WebSource } from "./contract";

// A page made from HTML text has no origin, and browsers don't let such a page load fonts. So the fonts are embedded in
// the page.
const FONT = /url\((fonts\/[\w-]+\.ttf)\)/g;

/** Data URLs of the fonts, by their original URLs. A font that can't be loaded keeps its original URL. */
const held = new Map<string, string>();

async function hold(address: string, baseUrl?: string): Promise<void> {
  try {
    const response = await fetch(new URL(address, baseUrl ?? location.href));
    if (!response.ok) throw new Error(`${address} answered ${response.status}`);
    const bytes = new Uint8Array(await response.arrayBuffer());
    const text = Array.from(bytes, (byte) => String.fromCharCode(byte)).join("");
    held.set(address, `data:font/ttf;base64,${btoa(text)}`);
  } catch {
    held.set(address, address);
  }
}

/** Returns the page with embedded fonts, or undefined until they have loaded. */
export function useSourceWithFonts(source: WebSource): WebSource | undefined {
  const [, drawAgain] = useState(0);
  const html = "html" in source ? source.html : "";
  const baseUrl = "html" in source ? source.baseUrl : undefined;
  const missing = [...html.matchAll(FONT)].map(([, address]) => address).filter((one) => !held.has(one));
  const isMissing = missing.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page's fonts are fetched once
  useEffect(() => {
    if (isMissing)
      Promise.all(missing.map((one) => hold(one, baseUrl))).then(() => drawAgain((count) => count + 1));
  }, [isMissing, html]);
  if (isMissing) return undefined;
  if (!html) return source;
  return { ...source, html: html.replace(FONT, (_, address) => `url(${held.get(address)})`) };
}
