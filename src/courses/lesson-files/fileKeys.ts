import { courseIdOffset } from "../constants";

const { PAID_OFFSET, TRIAL_OFFSET } = courseIdOffset;

/** The id under which a course's downloads are stored. Purchased and trial downloads have different ids. */
export const getVirtualCourseId = (courseId: number, isTrial: boolean): number =>
  courseId + (isTrial ? TRIAL_OFFSET : PAID_OFFSET);

export function getCourseidFromVirtualId(id: number): number {
  if (id > TRIAL_OFFSET) return id - TRIAL_OFFSET;
  return id > PAID_OFFSET ? id - PAID_OFFSET : id;
}

/** The key of a file in the download records. Differently encrypted copies of a stream have the same key. */
export const getFileId = (courseId: number, sectionId: number, lessonId: number, fileName: string): string =>
  [courseId, sectionId, lessonId, fileName.replace(/[^A-Za-z0-9]/g, "_")]
    .join("_")
    .replace("_cenc_", "_ctrcenc_")
    .replace("_ctr_", "_ctrcenc_")
    .replace("_lds", "_mpd")
    .replace("_cbcs_", "_ctrcenc_");
