import { lessonsType, SlideState } from "@/core/enums";
import { timeAtSchool, toDate } from "@/core/utils";
import { API_URLS, fileType, LIVE_CLASS_PROVIDERS, LIVE_CLASS_STATUS } from "../constants";
import { makeSlides } from "../models/makeSlides";
import type { Slide, Slides } from "../models/syllabus";
import type { LessonAnswer, SlideAnswer } from "./answers";
import { checkIsSTHLesson } from "./signedAddresses";
import { testSlideNameOf, type testsForSlides } from "./testSlides";

const noSlides = makeSlides([]);

/** Returns a single slide: the web page on which the learner attends a live class. */
const liveSlide = (kind: Slide["fileType"]) =>
  makeSlides([{ fileName: API_URLS.LIVE_URL, fileType: kind, slideState: SlideState.READY }]);

/**
 * Whether a live class uses the school's own online room and isn't over. Until the class is over, the lesson's only
 * slide is the web page of this room. Afterwards, the slides are the lesson's files.
 */
const isOpenWebinar = ({ lesson_type, end_time, provider, status }: LessonAnswer) =>
  lesson_type === lessonsType.LIVE &&
  provider === LIVE_CLASS_PROVIDERS.LIVE_WEBINAR &&
  status !== LIVE_CLASS_STATUS.COMPLETED &&
  Boolean(end_time && toDate(end_time).getTime() > timeAtSchool());

/** Information about a product that is needed to convert its slides. */
export interface SlideSource {
  tests: ReturnType<typeof testsForSlides>;
  /** Whether files are located by content paths instead of lesson ids. */
  hasPaths: boolean;
}

function toSlide(slide: SlideAnswer, { tests, hasPaths }: SlideSource): Partial<Slide> {
  return {
    fileName: slide.src_type === fileType.TEST_TYPE ? testSlideNameOf(slide, tests) : (slide.src ?? ""),
    fileType: slide.src_type as Slide["fileType"],
    slideState: slide.state as Slide["slideState"],
    startFile: checkIsSTHLesson(slide.src_type) ? String(slide.url ?? "") : null,
    fileId: Number.parseInt(String(slide.src_id), 10) || 0,
    numOfFormats: slide.no_of_formats ?? 0,
    contentId: slide.content_id,
    contentPath: hasPaths ? slide.content_path : null,
    contentPathExtn: hasPaths ? slide.content_path_extn : null,
  };
}

export function setSlideData(
  lesson: LessonAnswer,
  slides: readonly SlideAnswer[],
  source: SlideSource,
): Slides {
  const { lesson_type } = lesson;
  if (lesson_type === lessonsType.CODE) return noSlides;
  if (isOpenWebinar(lesson)) return liveSlide(fileType.LIVE_LESSON);
  if (slides.length) return makeSlides(slides.map((slide) => toSlide(slide, source)));
  if (lesson_type === lessonsType.TAVO_LIVE) return liveSlide(fileType.TAVORO_LIVE_UNENCRYPTED);
  return lesson_type === lessonsType.LIVE ? liveSlide(fileType.LIVE_LESSON) : noSlides;
}
