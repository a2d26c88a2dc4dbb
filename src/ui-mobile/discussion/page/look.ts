import type { ColorTheme, ThemeUi } from "@/ui-mobile/theme";

export interface DiscussionLook {
  colors: ColorTheme;
  scales: Pick<ThemeUi, "space" | "sizes" | "fontSizes">;
  isDarkMode?: boolean;
  /** Base URL of the images that all schools share, such as the default photo. */
  assetHost: string;
  /** Illustration that is shown while there are no replies. */
  emptyDrawing: string;
}

export const discussionStyle = ({ colors, scales: { space, sizes, fontSizes } }: DiscussionLook) => {
  const hairline = `1px solid ${colors["border-basic-color-5"]}`;
  const text = colors["text-basic-color"];
  // Extends the touch area around the small icons.
  const reach = 12;
  // Padding to the left of each text in a line. The dot that separates two texts is centred in this padding. At the
  // start of a line, the padding is clipped, so that no line begins with a dot.
  const gap = 14;
  return `<style>
html, body { overflow-x: hidden; overflow-y: auto; }
.question { padding: 15px; border-bottom: ${hairline}; }
.replies { padding: 15px; }
.reply { border-bottom: ${hairline}; margin-bottom: 10px; }
.head { display: flex; align-items: center; justify-content: space-between; }
.author, .actions { display: flex; align-items: center; min-width: 0; }
.actions { flex-shrink: 0; }
.photo { width: 40px; height: 40px; border-radius: 50%; object-fit: cover; flex-shrink: 0; box-sizing: border-box; }
.staff { border: 2px solid ${colors["color-success-400"]}; }
.about { margin-left: ${space[2]}px; min-width: 0; overflow-wrap: anywhere; }
.line { display: flex; flex-wrap: wrap; align-items: baseline; margin-left: -${gap}px; clip-path: inset(0 0 0 ${gap}px); }
.line > span { position: relative; min-width: 0; padding-left: ${gap}px; }
.name { font-size: ${fontSizes[4]}px; font-weight: 500; line-height: 24px; color: ${text}; }
.faculty { font-size: ${fontSizes[3]}px; color: ${text}; }
.time, .dot { white-space: nowrap; font-size: ${fontSizes[3]}px; color: ${colors["color-basic-600"]}; }
.dot, .faculty-dot {
  position: absolute; left: 0; height: 100%; width: ${gap}px; font-style: normal;
  display: flex; align-items: center; justify-content: center;
}
.faculty-dot::before {
  content: ""; width: ${fontSizes[10] / 10}px; height: ${fontSizes[10] / 10}px; border-radius: 50%; background: ${text};
}
.tag { font-size: ${fontSizes[3]}px; color: ${text}; }
.icon { width: ${sizes[2]}px; height: ${sizes[2]}px; padding: ${reach}px; margin: -${reach}px; cursor: pointer; }
.icon.attachment { margin-right: ${space[3] - reach}px; }
.text, .text p {
  font-size: ${fontSizes[4]}px; line-height: ${space[5]}px; color: ${text}; font-weight: normal;
  overflow-wrap: anywhere;
}
.text { margin: ${space[2]}px 0; overflow-x: auto; }
.text p { margin: 0; }
.typed { white-space: pre-wrap; }
.text a { color: ${colors["text-primary-color"]}; }
.title { font-size: ${fontSizes[3]}px; line-height: ${space[5]}px; font-weight: 700; color: ${text}; }
.separator { margin: ${space[4]}px; }
.empty { text-align: center; color: ${text}; font-size: ${fontSizes[4]}px; line-height: ${space[5]}px; }
.empty svg { width: 70%; max-width: 280px; height: auto; }
</style>`;
};
