import { downloadQuality } from "@/core/enums";
import { persist } from "@/core/storage";

/** From the largest pictures to the smallest, as the host names them. */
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

/** Whether this phone has failed to show the highest pictures before. */
export const skipsHighestPictures = () =>
  Boolean(persist.getValueSync<{ val: number }>("playerIgnore1080pTrack", 1, 0)?.val);

/** The size in which a film is fetched: as the learner wants it, as far as the film has it. */
export function pictureSizeFor(wish: string, numOfFormats: number): PictureSize {
  const formats = numOfFormats > 0 ? numOfFormats : 1;
  const wanted = Math.max(0, wishes.indexOf(wish));
  const place = wanted === 0 && formats >= SMALL_SCREENS && skipsHighestPictures() ? 1 : wanted;
  return sizes[Math.min(place, formats - 1, sizes.length - 1)];
}
