/*
 * Converts slides from the server's field names to those of the app. `readSlides` returns a plain
 * list that callers can still adapt, while `slidesIn` goes on to build the `Slides` structure.
 */
import { isRecord, type PlainRecord } from "@/core/utils";
import { makeSlides, type Slide, type Slides } from "@/courses";

const toSlide = (sent: PlainRecord): Partial<Slide> => {
  // `never` fits the type of each slide field, so the values are passed on unchecked. Only the
  // file id is converted: "9" becomes 9, and a missing id becomes 0.
  const known = sent as Record<string, never>;
  return {
    fileName: known.src,
    fileType: known.src_type,
    slideState: known.state,
    startFile: known.url,
    fileId: Number.parseInt(known.src_id, 10) || 0,
    numOfFormats: known.no_of_formats,
    contentId: known.content_id,
    contentPath: known.content_path,
    contentPathExtn: known.content_path_extn,
  };
};

/** Parses the slides of an explanation or a lesson. */
export const readSlides = (list: unknown): Partial<Slide>[] =>
  Array.isArray(list) ? list.filter(isRecord).map(toSlide) : [];

export const slidesIn = (list: unknown): Slides => makeSlides(readSlides(list));
