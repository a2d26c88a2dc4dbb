/** Position in a lesson: slide index from 0, time in seconds, and file name of the slide. */
export interface LessonPosition {
  currentSlide: number;
  currentVideoTime: number;
  key?: string | null;
}

/** Joins the slide index, the seconds and the file name, for example to "2:125:lecture.mp4". */
export const bookmarkLinkOf = ({ currentSlide, currentVideoTime, key }: LessonPosition): string =>
  `${currentSlide}:${currentVideoTime}:${key ?? ""}`;

export const isDocument = (key: string | null) => /\.e?pdf$/i.test(key ?? "");

/** Parses the position from the link of a bookmark or a note. In the link of a note, the position follows "?link:". */
export function getSlideData(link: string) {
  const place = link.includes("?link")
    ? link.slice(link.indexOf("?link")).split(":").slice(1)
    : link.split(":");
  const [slide, seconds, name] = place;
  const slideName = name || null;
  // In links to documents, the slide number is followed by a page number instead of the seconds.
  const timeStamp = isDocument(slideName) ? 0 : Number(seconds) || 0;
  return { slideNumber: (Number(slide) || 0) + 1, timeStamp, slideName };
}
