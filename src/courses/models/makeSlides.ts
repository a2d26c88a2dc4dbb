import type { Slide, Slides } from "./syllabus";

/** Creates a slide from the data of a lesson or of a test's explanation. Every slide counts as transcoded. */
const makeSlide = (values: Partial<Slide>): Slide => ({
  fileName: values.fileName ?? "",
  fileType: values.fileType as Slide["fileType"],
  slideState: values.slideState as Slide["slideState"],
  fileId: values.fileId ?? 0,
  startFile: values.startFile ?? null,
  numOfFormats: values.numOfFormats ?? 0,
  hasFullyTranscoded: values.hasFullyTranscoded || true,
  contentId: values.contentId ?? null,
  contentPath: values.contentPath ?? null,
  contentPathExtn: values.contentPathExtn ?? null,
});

export const makeSlides = (slides: readonly Partial<Slide>[]): Slides => ({
  slideDetails: Object.fromEntries(slides.map((slide, position) => [position, makeSlide(slide)])),
  slideIds: slides.map((_slide, position) => position),
});
