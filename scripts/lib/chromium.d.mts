/**
 * Types `chromium.mjs` for TypeScript callers; `undefined` means no browser was found.
 */
export function findChromium(isLight?: boolean): string | undefined;
