/*
 * Mounts the lesson player on its own, with a fresh store and an overlay host around it, so that a
 * benchmark can open a lesson without the rest of the app. Callers give only the fields that
 * matter to them, and defaults fill in the others.
 */
import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import { composeStore, StoreProvider } from "@/core/store";
import type { LessonData, SlidePlayRecord } from "@/player";
import { KvoSlider } from "@/player";
import { OverlayHost } from "@/ui-mobile/overlay";
import { mount } from "./mount";

/** Renders a lesson with these slides, as the course player does. */
export function openLesson(slides: Partial<SlidePlayRecord>[], more: Partial<LessonData> = {}) {
  // The caller's fields come last and win over the defaults. Without any, the second slide gets
  // the bookmark file name "1" and the file id 2, so slides stay distinct.
  const slideData = slides.map((slide, place) => ({
    slideState: 4,
    bookmarkFileName: String(place),
    serverFileId: place + 1,
    ...slide,
  })) as SlidePlayRecord[];
  const lessonData = {
    lessonId: 88,
    courseId: 1003,
    schoolId: 7,
    lessonType: 1,
    lessonTitle: "Looking at moss",
    lessonPosition: 3,
    lessonChapters: [],
    queryparams: "",
    ...more,
  } as unknown as LessonData;
  const lessonBookmarkData = { notebookDataForPlayer: {}, bookmarkDataChanged: 0, isNotesEnabled: true };
  return mount(
    <StoreProvider store={composeStore([...firstBundles({}), ...laterBundles()])}>
      <OverlayHost>
        <KvoSlider
          slideData={slideData}
          lessonData={lessonData}
          lessonBookmarkData={lessonBookmarkData}
          callbacks={{}}
          dimensions={{ width: 400, height: 225 }}
        />
      </OverlayHost>
    </StoreProvider>,
  );
}
