import { useMemo } from "react";
import { lessonsType } from "@/core/enums";
import { useStore } from "@/core/store";
import { constructBookMarkDataForPlayer, type LessonBookmarkData } from "../core";

/** Types of lessons that have neither slides nor playback positions. All their bookmarks belong to the first slide. */
const withoutPlaces: unknown[] = [lessonsType.ARTICLE, lessonsType.SCORM_TINCAN, lessonsType.LIVE];

/** The learner's bookmarks of the current lesson. */
export function useLessonBookmarks(): LessonBookmarkData {
  const store = useStore(
    "selectCurrentLessonSlides",
    "selectCurrentLessonBookMarks",
    "selectCurrentLessonType",
  );
  const { currentCourseDetails } = useStore("selectCurrentCourseDetails");
  const isNotesEnabled = Boolean(currentCourseDetails?.isNotesEnabled);
  return useMemo(() => {
    const { currentLessonSlides, currentLessonBookMarks, currentLessonType } = store;
    const isOnFirstSlide = withoutPlaces.includes(currentLessonType);
    const data = constructBookMarkDataForPlayer(currentLessonSlides, currentLessonBookMarks, isOnFirstSlide);
    return { ...data, isNotesEnabled };
  }, [store, isNotesEnabled]);
}
