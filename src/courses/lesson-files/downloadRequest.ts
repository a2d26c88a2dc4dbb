/*
 * Turns a course and a learner's wish into the list of files to fetch, grouped by section and
 * lesson. `getAllFilesToDownload` filters sections and lessons,
 * `constructSlideDataForLessonDownload` works out once per lesson where files come from and go to,
 * and `entriesOf` turns each slide into entries. Nothing is downloaded here. Missing data is
 * logged and skipped instead of thrown, so one bad slide or lesson doesn't stop the rest.
 */
import { getCustomerConfig } from "@/core/config";
import { KvoLogger } from "@/core/log";
import { fileType } from "../constants";
import type { CourseDetails } from "../models/product";
import type { Lesson, Slide } from "../models/syllabus";
import { effectiveFileKind } from "./downloadable";
import { filesOfSlide, type LessonDownload, pictureOfFilm, type RemoteFile } from "./downloadFiles";
import { getVirtualCourseId } from "./fileKeys";
import { splitFileName } from "./fileNames";
import type { DownloadFileEntry, DownloadRequest } from "./models";
import { schemeOf, splitSignedUrl } from "./signedUrls";

type Course = Pick<
  CourseDetails,
  "sections" | "lessons" | "masterSchoolId" | "resourceSchoolId" | "resourceCourseId"
>;

export interface DownloadWish {
  /**
   * The plain course id, not the virtual one: it goes into folders and file names, and the offset
   * is added only to the id of the finished request.
   */
  courseId: number;
  /** If missing, the whole course is downloaded. */
  sectionId?: number;
  /**
   * Applies together with `sectionId`, so a lesson outside the wanted section is not found.
   */
  lessonId?: number;
  /** The signed URL for all files of the course. */
  signedUrl: string | null | undefined;
  /** The folder that the learner chose for downloads. */
  storageDir: string | null | undefined;
  isTrial: boolean;
  quality: string;
}

const say = (message: string) => KvoLogger.info("lessonFiles", "getAllFilesToDownload()", message);

/**
 * What all slides of one lesson share: the source and naming data, the local folder, and the query
 * of the signed URL without its question mark.
 */
interface Target {
  lesson: LessonDownload;
  folder: string;
  query: string;
}

function entriesOf(slide: Slide | undefined, { lesson, folder, query }: Target): DownloadFileEntry[] {
  const name = splitFileName(slide?.fileName);
  if (!slide || !name) {
    say(`No file name of a slide of lesson ${lesson.lessonId}`);
    return [];
  }
  // The kind can differ from the slide's own: an encrypted HTML slide becomes a SCORM package, or
  // unencrypted HTML if it was written in the editor. The entries carry this kind.
  const kind = effectiveFileKind(slide.fileType, slide.fileName);
  const content = { ...slide, ...name, kind };
  const { contentPath, contentId } = slide;
  const toEntry = ({ url, localName, fileName }: RemoteFile): DownloadFileEntry => ({
    onlineUrl: query ? `${url}?${query}` : url,
    downloadPath: `${folder}/${localName}`,
    fileName,
    totalBytes: 0,
    fileType: kind,
    ...(lesson.scheme === 6 && { contentPath, contentId }),
  });
  const entries = filesOfSlide(content, lesson).map(toEntry);
  // The poster belongs to an encrypted video that has files of its own; without them it would make
  // the lesson look downloadable.
  if (!entries.length || kind !== fileType.ENCRYPTED_VIDEO) return entries;
  // The poster entry goes without the content id, even in scheme 6, where `toEntry` adds one.
  const { contentId: _, ...picture } = toEntry(pictureOfFilm(content, lesson));
  // `toEntry` has appended the signed query, which the poster is requested without.
  const [onlineUrl] = picture.onlineUrl.split("?");
  return [...entries, { ...picture, onlineUrl, fileType: fileType.THUMBNAIL }];
}

/** The files that a lesson needs to play without a network, in the order of its slides. */
export function constructSlideDataForLessonDownload(
  course: Course,
  lesson: Lesson,
  { courseId, signedUrl, storageDir, quality }: DownloadWish,
): DownloadFileEntry[] {
  const nothing = (reason: string) => {
    say(reason);
    return [];
  };
  if (!signedUrl || !storageDir)
    return nothing(`Invalid params in constructSlideDataForLessonDownload ${storageDir}`);
  const { slideIds = [], slideDetails = {} } = lesson.slides ?? {};
  if (!slideIds.length) return nothing("constructSlideDataForLessonDownload: No slides");
  if (!lesson.hasDownloadableSlides)
    return nothing("constructSlideDataForLessonDownload: No slides to download");
  const { base, query } = splitSignedUrl(signedUrl);
  if (!base) return nothing("constructSlideDataForLessonDownload: invalid baseurl");

  // The scheme also decides the local folder. For course 9, section 5 and lesson 88, files go to
  // `9/88` in scheme 6 and to `9/5` otherwise. `owner` names the school, course and lesson whose
  // content is used, and each of its ids falls back to the course's own if it is missing or 0. The
  // ids beside it remain those of the course being downloaded.
  const scheme = schemeOf(signedUrl, [4, 5, 6]);
  const target: Target = {
    query,
    folder: `${storageDir}/${courseId}/${scheme === 6 ? lesson.id : lesson.sectionId}`,
    lesson: {
      base,
      scheme,
      courseId,
      lessonId: lesson.id,
      lessonVersion: lesson.lessonVersion || 0,
      owner: {
        schoolId: course.resourceSchoolId || course.masterSchoolId || getCustomerConfig().SCHOOL_ID,
        courseId: course.resourceCourseId || courseId,
        lessonId: lesson.resourceLessonId || lesson.id,
      },
      quality,
    },
  };
  // An id without slide details reaches `entriesOf` as undefined, which logs it and adds nothing.
  return slideIds.flatMap((id) => entriesOf(slideDetails[id], target));
}

/** The files to download for a course, one of its sections or one of its lessons. */
export function getAllFilesToDownload(
  course: Course | null | undefined,
  wish: DownloadWish,
): DownloadRequest | undefined {
  const { sections, lessons } = course ?? {};
  if (!course || !sections?.sectionIds?.length) return void say("getAllFilesToDownload, No sections");
  // Both undefined and 0 mean that there is no restriction.
  const isWanted = (id: number, wanted?: number) => !wanted || id === wanted;

  const lessonsOf = (ids: number[]) =>
    ids.flatMap((lessonId) => {
      if (!isWanted(lessonId, wish.lessonId)) return [];
      const lesson = lessons?.lessonDetails[lessonId];
      if (!lesson) {
        say(`getAllFilesToDownload: lesson not found: ${lessonId}`);
        return [];
      }
      const slides = constructSlideDataForLessonDownload(course, lesson, wish);
      // A lesson without files is left out, but its section stays, possibly with an empty list.
      return slides.length ? [{ lessonId, lessonVersion: lesson.lessonVersion, slides }] : [];
    });
  const wanted = sections.sectionIds.flatMap((sectionId) => {
    if (!isWanted(sectionId, wish.sectionId)) return [];
    const section = sections.sectionDetails[sectionId];
    if (section?.lessonIds?.length) return [{ sectionId, lessons: lessonsOf(section.lessonIds) }];
    say(`getAllFilesToDownload: ${section ? "emption section" : "section not found"}: ${sectionId}`);
    return [];
  });
  // Only this id carries the offset: course 9 becomes 1000000009 if purchased and 2000000009 as a
  // trial.
  return { courseId: getVirtualCourseId(wish.courseId, wish.isTrial), sections: wanted };
}
