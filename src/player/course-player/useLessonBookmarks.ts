/*
 * Builds the bookmark data that the player shows for the current lesson from the lesson's slides,
 * bookmarks and type in the store. The course is read through a second `useStore` call and reduced
 * to one flag, so the data is rebuilt when that flag changes, not whenever the course object does.
 */
import { useMemo } from "react";
import { lessonsType } from "@/core/enums";
import { useStore } from "@/core/store";
import { constructBookMarkDataForPlayer, type LessonBookmarkData } from "../core";

/** Types of lessons without playback positions. All their bookmarks belong to the first slide. */
const withoutPlaces: unknown[] = [lessonsType.ARTICLE, lessonsType.SCORM_TINCAN, lessonsType.LIVE];

export function useLessonBookmarks(): LessonBookmarkData {
  const store = useStore(
    "selectCurrentLessonSlides",
    "selectCurrentLessonBookMarks",
    "selectCurrentLessonType",
  );
  const { currentCourseDetails } = useStore("selectCurrentCourseDetails");
  // While the course hasn't loaded, notes count as disabled.
  const isNotesEnabled = Boolean(currentCourseDetails?.isNotesEnabled);
  return useMemo(() => {
    const { currentLessonSlides, currentLessonBookMarks, currentLessonType } = store;
    const isOnFirstSlide = withoutPlaces.includes(currentLessonType);
    const data = constructBookMarkDataForPlayer(currentLessonSlides, currentLessonBookMarks, isOnFirstSlide);
    // The flag comes after the spread, so it wins over a field of the same name in `data`.
    return { ...data, isNotesEnabled };
  }, [store, isNotesEnabled]);
}
