/*
 * Turns the server's response for a single lesson into the details that the store keeps and the
 * player shows. `setSupplementsDetails` is the entry point; it parses the JSON texts inside the
 * response and leaves the slides to `setSlideData`. Unreadable lists become empty ones, but a
 * response that is no record throws.
 */
import { ContentType, lessonsType, SlideState } from "@/core/enums";
import { isRecord, safeJsonParse } from "@/core/utils";
import { API_URLS, changeTrailSignedUrlToPaid, checkIsSTHLesson, makeSlides, type Slides } from "@/courses";
import { readSlides } from "../slides";

/** Response with a single lesson. */
export interface SupplementAnswer {
  id: number;
  title: string;
  resource_lesson_id?: number | null;
  is_trial?: boolean;
  quiz_id?: number | null;
  lesson_type?: number;
  /** The lesson's slides as JSON. */
  lesson_data?: string | null;
  /** The lesson's attachments as JSON. */
  pdf_file_name?: string | null;
  thumbnail_file_name?: string | null;
  content_signed_url?: string | null;
  course_id: number;
  url_token?: string;
  short_description?: string | null;
  is_enrolled?: boolean;
  is_bought?: boolean;
  course_is_free?: boolean | number;
}

/** A lesson that helps with a test question. */
export interface SupplementsDetails {
  /**
   * `lessonId` is compared with the id of the opened lesson before a refetch, so it must stay the
   * id from the response.
   */
  lessonId: number;
  lessonTitle: string;
  resourceLessonId?: number | null;
  isTrialLesson?: boolean;
  mockTestId?: number | null;
  slides: Slides;
  lessonThumbnailSrc?: string | null;
  contentSignedUrl?: string | null;
  courseId: number;
  urlToken?: string;
  title: string;
  pdfFileName: unknown[];
  shortDescription: string | null;
  /**
   * The slides as the server sent them, with its own field names. `slides` holds the converted
   * form.
   */
  lessonData: unknown[];
  isEnrolled?: boolean;
  isBought?: boolean;
  isFreeCourse?: boolean | number;
}

/**
 * Returns an empty list for JSON that is cut off, such as `[{"src":`, and for valid JSON that is
 * no array, such as `null`.
 */
function readList(text?: string | null): unknown[] {
  const list = safeJsonParse(text);
  return Array.isArray(list) ? list : [];
}

/**
 * Maps a live lesson's type to the content type of its slide. For other lesson types, `get`
 * returns undefined, so they get no substitute slide.
 */
const liveKinds = new Map<number | undefined, ContentType>([
  [lessonsType.TAVO_LIVE, ContentType.TAVORO_LIVE_UNENCRYPTED],
  [lessonsType.LIVE, ContentType.LIVE_LESSON],
]);

/**
 * Parses the slides of the lesson. A live class without files gets a single slide, which shows the school's web page
 * for live classes.
 */
export function setSlideData({ lesson_data, lesson_type }: SupplementAnswer): Slides {
  const slides = readSlides(readList(lesson_data));
  const fileType = liveKinds.get(lesson_type);
  // A live class that does have files skips this branch and is treated like an ordinary lesson.
  if (!slides.length && fileType)
    return makeSlides([{ fileName: API_URLS.LIVE_URL, fileType, slideState: SlideState.READY }]);
  // Only slides that pass `checkIsSTHLesson` keep their start file. A slide of type 16 keeps
  // "index.html", for example, while a video of type 4 gets null even if the server sent a url.
  return makeSlides(
    slides.map((slide) => ({
      ...slide,
      startFile: checkIsSTHLesson(slide.fileType) ? slide.startFile : null,
    })),
  );
}

export function setSupplementsDetails(answer: SupplementAnswer): SupplementsDetails {
  // The declared type doesn't protect against an empty response at run time. Throwing here makes
  // the request end as FAILED rather than as a success without a lesson.
  if (!isRecord(answer)) throw new Error("This is no lesson");
  const { content_signed_url: address, is_bought } = answer;
  return {
    lessonId: answer.id,
    lessonTitle: answer.title,
    resourceLessonId: answer.resource_lesson_id,
    isTrialLesson: answer.is_trial,
    mockTestId: answer.quiz_id,
    slides: setSlideData(answer),
    lessonThumbnailSrc: answer.thumbnail_file_name,
    contentSignedUrl: is_bought ? changeTrailSignedUrlToPaid(address) : address,
    courseId: answer.course_id,
    urlToken: answer.url_token,
    title: answer.title,
    pdfFileName: readList(answer.pdf_file_name),
    shortDescription: answer.short_description || null,
    lessonData: readList(answer.lesson_data),
    isEnrolled: answer.is_enrolled,
    isBought: is_bought,
    isFreeCourse: answer.course_is_free,
  };
}
