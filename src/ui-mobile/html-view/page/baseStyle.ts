export interface PageLook {
  bgColor?: string;
  /** Of whatever brings no colour of its own. */
  textColor?: string;
  linkColor?: string;
  /** In CSS pixels. */
  containerMargin?: string | number;
}

/** Seen on light grounds and on dark ones. */
const TABLE_LINE = "rgba(128, 128, 128, 0.45)";

export const baseStyle = (look: PageLook): string => {
  const { bgColor = "transparent", containerMargin = 0, textColor = "inherit", linkColor = "inherit" } = look;
  return `<style>
html { color: ${textColor}; }
a { color: ${linkColor}; }
::-webkit-scrollbar { display: none; }
html { scrollbar-width: none; }
p { line-height: 1.7; font-weight: 430; -webkit-user-select: none; user-select: none; }
html, body {
  background: ${bgColor} !important; margin: ${containerMargin || 0}px !important; padding: 0; font-size: 14px;
  -webkit-user-select: none; user-select: none; font-family: -apple-system, "Kruti Dev", sans-serif;
}
table { border-collapse: collapse !important; width: 100% !important; }
td, th {
  border: 1px solid ${TABLE_LINE}; text-align: left; overflow-wrap: break-word; padding: 6px; max-width: 100%;
}
iframe { width: 100% !important; max-height: 200px !important; }
img { max-width: 100% !important; }
</style>`;
};
