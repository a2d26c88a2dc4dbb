/**
 * Supplies the frame that the sample pages share: escaped title, styles, colour mode and main
 * column. layout escapes the title itself but inserts the body as it is, so callers have to use
 * escapeHtml on foreign text in the body and pass the title raw. The colour script stands in the
 * head and sets the class before the body is parsed. An isDarkMode value other than "true" gives
 * the light colours.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Rules take their colours from the variables, so the dark class on the root element changes the
 * whole page by redefining them. A new colour needs a value in both sets.
 */
const style = `
:root { --ink:#1D2E31; --soft:#566867; --paper:#fff; --sheet:#F6F9F8; --line:#E6EDEC; --brand:#0A706B; --onBrand:#fff }
:root.dark { --ink:#fff; --soft:#9DB0AF; --paper:#1B2D33; --sheet:#16252A; --line:#2E444B; --brand:#5FD6C9; --onBrand:#0A1316 }
* { box-sizing:border-box }
body { margin:0; background:var(--paper); color:var(--ink); font:17px/1.6 "DM Sans",system-ui,sans-serif }
main { max-width:40rem; margin:0 auto; padding:24px 20px 64px }
h1 { font-size:1.7rem; line-height:1.2; margin:.4em 0 .2em } h2 { font-size:1.15rem; margin:1.8em 0 .3em }
p { margin:.5em 0 } .soft { color:var(--soft) } a { color:var(--brand) }
button, .button { display:block; width:100%; margin:10px 0; padding:13px 16px; border:0; border-radius:10px; background:var(--brand);
  color:var(--onBrand); font:inherit; font-weight:600; text-align:left; text-decoration:none; cursor:pointer }
.sheet { background:var(--sheet); border:1px solid var(--line); border-radius:14px; padding:16px 18px; margin:16px 0; overflow-wrap:anywhere }
dl { margin:0 } dt { color:var(--soft); font-size:.85rem } dd { margin:0 0 .6em }`;

/** Applies the colour mode from the URL, or the device's colour mode if the URL contains none. */
const followColourMode = `
const mode = new URLSearchParams(location.search).get("isDarkMode");
const isDark = mode ? mode === "true" : matchMedia("(prefers-color-scheme: dark)").matches;
document.documentElement.classList.toggle("dark", isDark);`;

/**
 * `body` is trusted HTML that this server has generated. Text from other sources must be passed through `escapeHtml`
 * first.
 */
export const layout = (title: string, body: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title><style>${style}</style><script>${followColourMode}</script></head>
<body><main><h1>${escapeHtml(title)}</h1>${body}</main></body></html>`;
