import { fontNames, isAndroidDevice } from "@/ui-mobile/theme";

export interface PageLook {
  bgColor?: string;
  /** Colour of every text for which the HTML doesn't set a colour. */
  textColor?: string;
  linkColor?: string;
  /** Margin in CSS pixels. */
  containerMargin?: string | number;
}

/** This grey is visible on light and on dark backgrounds. */
const TABLE_LINE = "rgba(128, 128, 128, 0.45)";

const face = (fileName: string, weight: number) =>
  `@font-face { font-family: App; font-weight: ${weight}; src: url(fonts/${fileName}.ttf); }`;

/**
 * Defines the app's font under the name `App`. The page can load the font files only on Android; elsewhere the system's
 * font is used.
 */
export const typeface = isAndroidDevice
  ? `${face(fontNames.regularFont, 400)}\n${face(fontNames.boldFont, 700)}`
  : "";

/**
 * Scales down images that are too wide. Their height is then computed from the width, even if the HTML sets a height.
 */
export const pictureStyle = `img { max-width: 100% !important; object-fit: contain; }
img[width][height], img[style*="width"][style*="height"] { height: auto !important; }`;

export const baseStyle = (look: PageLook): string => {
  const { bgColor = "transparent", containerMargin = 0, textColor = "inherit", linkColor = "inherit" } = look;
  return `<style>
${typeface}
html { color: ${textColor}; }
a { color: ${linkColor}; }
::-webkit-scrollbar { display: none; }
html { scrollbar-width: none; }
p { line-height: 1.7; font-weight: 430; -webkit-user-select: none; user-select: none; }
html, body {
  background: ${bgColor} !important; margin: ${containerMargin || 0}px !important; padding: 0; font-size: 14px;
  -webkit-user-select: none; user-select: none; font-family: App, -apple-system, "Kruti Dev", sans-serif;
}
table { border-collapse: collapse !important; width: 100% !important; }
td, th {
  border: 1px solid ${TABLE_LINE}; text-align: left; overflow-wrap: break-word; padding: 6px; max-width: 100%;
}
iframe { width: 100% !important; max-height: 200px !important; }
${pictureStyle}
</style>`;
};

/**
 * Styles for the text of an article or an answer: wide tables and formulas scroll horizontally, long words
 * wrap, and each paragraph has the writing direction of its own script.
 */
export const writtenStyle = `<style>#formula { overflow-x: auto; overflow-wrap: break-word; }
#formula :is(p, div, h1, h2, h3, h4, h5, h6) { unicode-bidi: plaintext; }</style>`;
