/** A place in a lesson: the slide from 0, the second, and the name of the slide's file. */
export interface LessonPosition {
  currentSlide: number;
  currentVideoTime: number;
  key?: string | null;
}

/** "2:125:lecture.mp4" */
export const bookmarkLinkOf = ({ currentSlide, currentVideoTime, key }: LessonPosition): string =>
  `${currentSlide}:${currentVideoTime}:${key ?? ""}`;

export const isDocument = (key: string | null) => /\.e?pdf$/i.test(key ?? "");

/** Reads the place from a bookmark's link, or from that of a note, where it follows "?link:". */
export function getSlideData(link: string) {
  const place = link.includes("?link")
    ? link.slice(link.indexOf("?link")).split(":").slice(1)
    : link.split(":");
  const [slide, seconds, name] = place;
  const slideName = name || null;
  // A document has pages and no seconds.
  const timeStamp = isDocument(slideName) ? 0 : Number(seconds) || 0;
  return { slideNumber: (Number(slide) || 0) + 1, timeStamp, slideName };
}
