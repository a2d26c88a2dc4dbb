import { downloadQuality } from "@/core/enums";
import { persist } from "@/core/storage";

/** Video sizes from largest to smallest. File names on the content host contain the letter or the word. */
const sizes = [
  { letter: "H", word: "High" },
  { letter: "M", word: "Medium" },
  { letter: "A", word: "Average" },
  { letter: "L", word: "Low" },
] as const;
export type PictureSize = (typeof sizes)[number];

const wishes: readonly string[] = [
  downloadQuality.BEST,
  downloadQuality.BETTER,
  downloadQuality.GOOD,
  downloadQuality.AVERAGE,
];
const SMALL_SCREENS = 3;

/** Whether this phone has failed to play the largest video size before. */
export const skipsHighestPictures = () =>
  Boolean(persist.getValueSync<{ val: number }>("playerIgnore1080pTrack", 1, 0)?.val);

/** The video size to download: the learner's choice, limited to the sizes that the video has. */
export function pictureSizeFor(wish: string, numOfFormats: number): PictureSize {
  const formats = numOfFormats > 0 ? numOfFormats : 1;
  const wanted = Math.max(0, wishes.indexOf(wish));
  const place = wanted === 0 && formats >= SMALL_SCREENS && skipsHighestPictures() ? 1 : wanted;
  return sizes[Math.min(place, formats - 1, sizes.length - 1)];
}
