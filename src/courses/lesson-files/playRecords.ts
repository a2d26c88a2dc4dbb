import { downloadState } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { getYoutubeVideoId, isHostedVideo } from "@/core/utils";
import type { Lesson, Slide } from "../models/syllabus";
import { getFileId, getVirtualCourseId } from "./fileKeys";
import { getAllFileSetsOfSlide } from "./fileSets";
import type { SlidePlayRecord, StoredCourses, StoredFile } from "./models";
import { schemeOf, splitSignedUrl } from "./signedUrls";
import { locateSlide } from "./slideLocation";

/**
 * The fields of a lesson that are needed to play it. Explanations of test answers and the content of scanned
 * QR codes have these fields, too.
 */
export type PlayableLesson = Pick<Lesson, "id" | "resourceLessonId" | "sectionId" | "slides">;

export interface LessonSource {
  courseId: number;
  /** One signed URL for all files of the course. */
  contentSignedUrl: string | null | undefined;
  /** Stored files to play from. Without them everything is streamed. */
  downloads?: StoredCourses | null;
  isTrial?: boolean;
}

/** Finds a slide's files on the device. They are used only if all files of the lesson are downloaded. */
function openStoredLesson({ id, sectionId }: PlayableLesson, { courseId, isTrial, downloads }: LessonSource) {
  const virtualId = getVirtualCourseId(courseId, Boolean(isTrial));
  const stored = downloads?.courses[virtualId]?.sections[sectionId]?.lessons[id];
  const files = stored?.downloadState === downloadState.SUCCESS ? stored.slides : {};
  return ({ fileType, fileName, fileId }: Slide): StoredFile | undefined => {
    for (const set of getAllFileSetsOfSlide(fileType, fileName, fileId)) {
      const found = set.map((file) => files[getFileId(virtualId, sectionId, id, file.fileName)]);
      if (found.every((file) => file?.downloadState === downloadState.SUCCESS))
        return found[set.findIndex(({ isMainFile }) => isMainFile)];
    }
    return undefined;
  };
}

/** The name under which a slide's bookmarks and positions are stored. */
function bookmarkNameOf(fileName: string | null): string {
  if (!fileName) return "";
  return isHostedVideo(fileName)
    ? getYoutubeVideoId(fileName)
    : fileName.slice(fileName.lastIndexOf("/") + 1);
}

/**
 * The slides of a lesson for the player. They are played from the device if all files of the lesson are downloaded,
 * and streamed otherwise.
 */
export function constructSlideDataForLessonPlay(
  lesson: PlayableLesson | null | undefined,
  source: LessonSource,
): SlidePlayRecord[] {
  const nothing = (reason: string) => {
    KvoLogger.info("lessonFiles", "constructSlideDataForLessonPlay()", reason);
    return [];
  };
  const { contentSignedUrl, courseId } = source;
  if (!lesson || !contentSignedUrl) return nothing("Invalid params in constructSlideDataForLessonPlay");
  const { slideIds = [], slideDetails = {} } = lesson.slides ?? {};
  if (!slideIds.length) return nothing("constructSlideDataForLessonPlay: No slides");
  const { base } = splitSignedUrl(contentSignedUrl);
  if (!base) return nothing("constructSlideDataForLessonPlay: invalid baseurl");

  // The files of a reused lesson are hosted under the original lesson's id, but downloads use the lesson's own id.
  const lessonId = lesson.resourceLessonId || lesson.id;
  const host = { base, scheme: schemeOf(contentSignedUrl, [5, 4, 6]), courseId, lessonId };
  const findStored = openStoredLesson(lesson, source);
  return slideIds.flatMap((id): SlidePlayRecord[] => {
    const slide = slideDetails[id];
    const location = locateSlide(slide, host, slide && findStored(slide));
    if (!location) return [];
    const { slideState, fileName, fileId, contentId, contentPath, contentPathExtn } = slide;
    const bookmarkFileName = bookmarkNameOf(fileName);
    const kept = {
      slideState,
      bookmarkFileName,
      serverFileId: fileId,
      contentId,
      contentPath,
      contentPathExtn,
    };
    return [{ ...location, ...kept }];
  });
}
