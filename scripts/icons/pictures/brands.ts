/*
 * Draws logos as SVG pictures and exports them as one list. Single-colour logos reuse outlines of
 * the icon family, scaled and moved to fit a disc. The logo in several colours is put together
 * from arcs and a bar, and one wide picture combines a tile with text. In each picture, later
 * shapes cover earlier ones.
 */
import { circle, fill, path, pen, rect } from "../../../src/assets/drawings/shapes";
import { familyOutline } from "../glyphs";
import { picture } from "./picture";

const SMALL = [96, 96];
const GRID = [256, 256];
const WHITE = fill("#ffffff");

/** A white logo on a disc in the brand's colour. */
const onDisc = (file: string, outline: string, colour: string) =>
  picture(
    file,
    SMALL,
    GRID,
    circle(128, 128, 124, fill(colour)),
    `<g transform="translate(44 44) scale(0.656)">${path(familyOutline(outline), WHITE)}</g>`,
  );

/**
 * The white disc lies under the logo, so gaps in the outline show white. The logo grows from 256
 * to 304 units, and the shift of -24 keeps its centre at 128.
 */
const facebook = (file: string) =>
  picture(
    file,
    SMALL,
    GRID,
    circle(128, 128, 100, WHITE),
    `<g transform="translate(-24 -24) scale(1.1875)">${path(familyOutline("facebook-logo-fill"), fill("#1877f2"))}</g>`,
  );

/**
 * Angles are in degrees, clockwise from the right, because y points down. The arc's flags choose
 * the shorter way round, so `to` must be less than 180 degrees after `from`. The stroke of 44 on a
 * radius of 88 makes a ring from 66 to 110 units.
 */
const arc = (from: number, to: number, colour: string) => {
  const point = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(128 + 88 * Math.cos(angle)).toFixed(1)} ${(128 + 88 * Math.sin(angle)).toFixed(1)}`;
  };
  return `<path d="M${point(from)}A88 88 0 0 1 ${point(to)}" fill="none" stroke="${colour}" stroke-width="44"/>`;
};

/**
 * Neighbouring arcs overlap by a degree, such as 208 to 209, so that no gap shows between the
 * colours. The ring stays open from 318 to 360 degrees. The bar ends at 130 + 108 = 238, exactly
 * at the ring's outer edge.
 */
const google = [
  arc(208, 318, "#ea4335"),
  arc(152, 209, "#fbbc05"),
  arc(42, 153, "#34a853"),
  arc(0, 43, "#4285f4"),
  rect(130, 106, 108, 44, 0, fill("#4285f4")),
];

/**
 * This stays text instead of becoming an outline, so its look depends on the fonts that the
 * renderer finds. `text` goes into the SVG unescaped and must not contain markup characters.
 */
const word = (text: string) =>
  `<text x="150" y="91" font-family="DM Sans" font-weight="700" font-size="84" letter-spacing="-2" fill="#6b7a99">${text}</text>`;

/** Logos of sign-in providers, social networks and the company that operates the schools' server. */
export const brandPictures = [
  onDisc("images/whatsapp.png", "whatsapp-logo-fill", "#25d366"),
  picture("images/GoogleLogo.png", SMALL, GRID, ...google),
  facebook("images/facebook.png"),
  onDisc("images/githubLogo.png", "github-logo-fill", "#5b6472"),
  picture(
    "images/tavorologo.png",
    [900, 256],
    [450, 128],
    rect(24, 14, 100, 100, 30, fill("#407bff")),
    path("M50 48H98M74 48V86", pen(WHITE, 13)),
    word("tavoro"),
  ),
  onDisc("icons/G+Icon.png", "google-logo-bold", "#db4437"),
  facebook("icons/facebook.png"),
  onDisc("icons/instagram.png", "instagram-logo-bold", "#e1306c"),
  onDisc("icons/linkedin.png", "linkedin-logo-fill", "#0a66c2"),
  onDisc("icons/YoutubeIcon.png", "youtube-logo-fill", "#f03a2f"),
  onDisc("icons/twitter.png", "twitter-logo-fill", "#1da1f2"),
  onDisc("icons/telegram.png", "telegram-logo-fill", "#2aa1da"),
];
