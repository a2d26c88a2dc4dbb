/**
 * The colours of a cover image, which is a generated landscape. The image's name selects one of the `moods`.
 */
interface Mood {
  sky: [string, string];
  light: string;
  near: string;
  far: string;
}

export const moods: Mood[] = [
  { sky: ["#0A4D4A", "#7FC7BC"], light: "#F6B53E", near: "#06332F", far: "#0E6660" },
  { sky: ["#23315E", "#A48BB8"], light: "#FFE3A8", near: "#141D3B", far: "#33457F" },
  { sky: ["#E9A15B", "#FBE3B5"], light: "#C0442E", near: "#6B2C1F", far: "#B4633A" },
  { sky: ["#8FC3D9", "#EAF4F1"], light: "#F7C948", near: "#2C6E63", far: "#5FA08F" },
  { sky: ["#5B2A4E", "#E59AA4"], light: "#FFD27A", near: "#33152C", far: "#7E3D68" },
  { sky: ["#C9D8A4", "#F7F3DC"], light: "#E2793B", near: "#3F5A2C", far: "#7C9A4E" },
];

/** A pseudo-random generator with numbers from 0 to 1. The same name gives the same sequence. */
export function numbersFrom(name: string) {
  let state = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

function hills(next: () => number, top: number, height: number): string {
  const points = Array.from({ length: 6 }, (_, index) => [index * 96, top + next() * height]);
  const curve = points
    .slice(1)
    .map(([x, y], index) => `C${points[index][0] + 48} ${points[index][1]} ${x - 48} ${y} ${x} ${y}`);
  return `M0 ${points[0][1]}${curve.join("")}V270H0Z`;
}

const stars = (next: () => number) =>
  Array.from(
    { length: 14 },
    () => `<circle cx="${next() * 480}" cy="${next() * 120}" r="${0.6 + next() * 1.4}"/>`,
  ).join("");

const WIDE = { width: 480, height: 270 };
/** The size of the pictures of promoted posts, which the app shows as banners. */
const FLAT = { width: 480, height: 118 };

/** Draws a landscape with a sun. A banner shows only the strip around the sun. */
export function cover(name: string, isBanner = false): string {
  const { width, height } = isBanner ? FLAT : WIDE;
  const next = numbersFrom(name);
  const mood = moods[Math.floor(next() * moods.length)];
  const x = 90 + next() * 300;
  const y = 60 + next() * 70;
  const radius = 24 + next() * 26;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 ${isBanner ? y - 50 : 0} ${width} ${height}" width="${width}" height="${height}">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${mood.sky[0]}"/><stop offset="1" stop-color="${mood.sky[1]}"/></linearGradient></defs>
<rect width="480" height="270" fill="url(#sky)"/>
<g fill="#fff" opacity=".55">${stars(next)}</g>
<circle cx="${x}" cy="${y}" r="${radius * 1.7}" fill="${mood.light}" opacity=".22"/>
<circle cx="${x}" cy="${y}" r="${radius}" fill="${mood.light}"/>
<path d="${hills(next, 130, 50)}" fill="${mood.far}" opacity=".75"/>
<path d="${hills(next, 185, 45)}" fill="${mood.near}"/>
</svg>`;
}

/** Icons that the web pages inside the app load by name. */
const shapes: Record<string, string> = {
  Attachment:
    '<path d="M16 6 8.5 13.5a2.5 2.5 0 0 0 3.5 3.5L20 9a4.5 4.5 0 0 0-6.5-6.5L5 11a6.5 6.5 0 0 0 9 9l6-6"/>',
  Ellipsis: '<path d="M5 12h.01M12 12h.01M19 12h.01" stroke-width="3"/>',
};

export function icon(name: string): string | undefined {
  const ink = name.endsWith("Dark") ? "#1D2E31" : "#fff";
  const shape = shapes[name.replace(/Dark$/, "")];
  return (
    shape &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="48" height="48" fill="none" stroke="${ink}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${shape}</svg>`
  );
}
