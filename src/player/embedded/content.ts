import { ContentType, CourseType, QRTypes, SlideState } from "@/core/enums";
import { getYoutubeVideoId } from "@/core/utils";
import { constructSlideDataForLessonPlay, makeSlides, type Slide } from "@/courses";
import type { LessonData, LessonStart, PlayerConfigurations, SlidePlayRecord } from "../core";
import type { EmbeddedContent } from "./models";

/** Used if a test, or the content of a QR code, has no id. */
const SOME_TEST = 999_999;
const SOME_CONTENT = 8_888_888;

type Ids = Pick<LessonData, "courseId" | "lessonId"> &
  Partial<Pick<LessonData, "courseType" | "mocktestId" | "questionId" | "qrToken">>;

/** Ids of the lesson, test question or QR code to which the content belongs. */
export function idsOf(content: EmbeddedContent): Ids {
  const { sourceCourseId, sourceLessonId, sourceProductType, qrToken } = content;
  const mocktestId = content.mocktestId || SOME_TEST;
  const ofCourse = sourceCourseId && {
    courseId: sourceCourseId,
    lessonId: sourceLessonId || 0,
    courseType: sourceProductType || CourseType.COURSE,
  };
  const ofTest = content.isMockTest && {
    mocktestId,
    questionId: content.sourceQuestionId || 0,
    courseType: sourceProductType || CourseType.TEST,
  };
  const isQuestion = content.qrType === QRTypes.QR_QUESTION_PLAYER;
  const ofCode = qrToken && {
    qrToken,
    lessonId: content.qrContentId || SOME_CONTENT,
    ...(isQuestion ? { mocktestId } : { courseId: content.qrSrcId || 0 }),
  };
  return { courseId: 0, lessonId: 0, ...ofCourse, ...ofTest, ...ofCode };
}

/** Ids that determine the path of the files on the school's content host. */
function placeOf({ qrSrcId, qrContentId, ...content }: EmbeddedContent) {
  if (qrSrcId) return { courseId: qrSrcId, id: qrContentId || 0 };
  const courseId = content.isMockTest ? content.mocktestId || SOME_TEST : content.sourceCourseId || 0;
  return { courseId, id: content.sourceLessonId || 0 };
}

const hostedVideo = (uri: string, isVimeo?: boolean): SlidePlayRecord => ({
  fileType: isVimeo ? ContentType.VIMEO : ContentType.YOUTUBE,
  uri,
  slideState: SlideState.READY,
  bookmarkFileName: isVimeo ? uri.slice(uri.lastIndexOf("/") + 1) : getYoutubeVideoId(uri),
  serverFileId: 0,
});

/** The slides to play, or an empty list if there are none. Downloaded files are not used. */
export function slidesOf(content: EmbeddedContent): SlidePlayRecord[] {
  const { youTubeOrVimeoUrl, LessonSlideData: slides, contentSignedUrl } = content;
  if (youTubeOrVimeoUrl) return [hostedVideo(youTubeOrVimeoUrl, content.isVimeoVideo)];
  if (!slides) return [];
  const { courseId, id } = placeOf(content);
  return constructSlideDataForLessonPlay(
    { id, slides, sectionId: 0, resourceLessonId: 0 },
    { courseId, contentSignedUrl },
  );
}

/** Returns the requested start position, or else the position at which the learner left the slide. */
export function lessonStartOf(
  content: EmbeddedContent,
  left: readonly ({ link: string } | undefined)[],
): LessonStart {
  const { initialSlideIdx = 0, initialSlideSeekPos = 0 } = content;
  return {
    initialSlideIdx: Math.max(initialSlideIdx, 0),
    initialSlideSeekPos: Math.max(
      initialSlideSeekPos || Number(left[initialSlideIdx]?.link.split(":")[2]) || 0,
      0,
    ),
    isStartAskedFor: initialSlideIdx > 0 || initialSlideSeekPos > 0,
    isAutoPlay: false,
  };
}

export const getPlayerSlideData = (slide: Partial<Slide>) => makeSlides([slide]);

const defaults = {
  hideSettingsIcon: false,
  hideMarkAsComplete: true,
  hideMarkAsInComplete: true,
  isAutoPlayEnabled: false,
  hideFullscreen: true,
  hideBookmark: true,
  showCloseIcon: false,
};

/** By default, autoplay is off, and the buttons that only work on the page of a lesson are hidden. */
export function configurationsOf(given: Partial<PlayerConfigurations> = {}): Partial<PlayerConfigurations> {
  const decided = Object.entries(given).filter(([, value]) => typeof value === "boolean");
  return { ...defaults, ...Object.fromEntries(decided), isEmbeddedPlayer: true };
}
