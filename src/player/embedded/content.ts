import { ContentType, CourseType, QRTypes, SlideState } from "@/core/enums";
import { getYoutubeVideoId } from "@/core/utils";
import { constructSlideDataForLessonPlay, makeSlides, type Slide } from "@/courses";
import type { LessonData, LessonStart, PlayerConfigurations, SlidePlayRecord } from "../core";
import type { EmbeddedContent } from "./models";

/** Ids for tests and files that came without one. */
const SOME_TEST = 999_999;
const SOME_CONTENT = 8_888_888;

type Ids = Pick<LessonData, "courseId" | "lessonId"> &
  Partial<Pick<LessonData, "courseType" | "mocktestId" | "questionId" | "qrToken">>;

/** As what the content counts: a lesson of a course, the question of a test, or a scanned code. */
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

/** Where its files lie on the school's host. */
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

/** The slides to play; none when the content has none. They always come from the network. */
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

/** At the place that was asked for, else where its first slide was left. */
export function startOf(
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

/** Has a single slide played, such as a film that tests the phone. */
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

/** What no host has decided stays off: around this player there is no lesson page. */
export function configurationsOf(given: Partial<PlayerConfigurations> = {}): Partial<PlayerConfigurations> {
  const decided = Object.entries(given).filter(([, value]) => typeof value === "boolean");
  return { ...defaults, ...Object.fromEntries(decided), isEmbeddedPlayer: true };
}
