/*
 * Tests the section pages and the lesson page by what they draw and which callbacks they call.
 * `courseOf` builds a course from short tuples, `open` renders a page with it and returns the
 * page's callbacks, and `drawn` reads the matching texts in the order of the screen. The last test
 * runs `useAdmission` without a page, because it has to change the fetch status between renders.
 */
import { fireEvent, render, renderHook, screen } from "@testing-library/react-native";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import type { CourseDetails } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { TavorProvider } from "@/ui-mobile/theme";
import { Lessons } from "../lessons/Lessons";
import { productPageHelper } from "../page/helper";
import type { ProductPageData } from "../page/model";
import { productPage } from "../page/testing";
import { Sections } from "./Sections";
import { SectionsMultiList } from "./SectionsMultiList";
import { useAdmission } from "./useAdmission";

// The tests look for translated texts such as "VIEW ALL", so these must be loaded first.
beforeAll(loadPageTexts);
// After the first render, lists start timers that measure their rows. With fake timers, these timers can't run after a
// test has ended.
beforeEach(() => jest.useFakeTimers());

/**
 * A lesson's id, and fields that replace or extend the defaults in `courseOf`.
 */
type Given = [id: number, more?: object];

/** Creates a course with the given lessons for each section. The section ids start at 1. */
function courseOf(sections: Given[][], more: object = {}): CourseDetails {
  const lessons = sections.flatMap((section, at) =>
    section.map(([id, facts]) => ({
      id,
      sectionId: at + 1,
      lessonTitle: `Lesson ${id}`,
      likeCount: 0,
      lessonThumbnailSrc: "a.png",
      ...facts,
    })),
  );
  const details = sections.map((section, at) => ({
    id: at + 1,
    sectionTitle: `Section ${at + 1}`,
    lessonIds: section.map(([id]) => id),
  }));
  // Objects list integer keys in ascending order, so the order given by a test survives only in
  // the separate arrays of ids.
  const byId = <Entry extends { id: number }>(entries: Entry[]) =>
    Object.fromEntries(entries.map((entry) => [entry.id, entry]));
  // `more` is spread last and can replace any default. The default `enrollmentState` of 2 lets the
  // learner stay, as the `{}` case of the redirect test shows.
  return {
    ...{ courseId: 40, courseTitle: "Moss", courseSeoTitle: "moss", courseType: 1, enrollmentState: 2 },
    sections: { sectionIds: details.map(({ id }) => id), sectionDetails: byId(details) },
    lessons: { lessonIds: lessons.map(({ id }) => id), lessonDetails: byId(lessons) },
    isLessonLikesEnabled: true,
    ...more,
  } as unknown as CourseDetails;
}

function open(View: typeof SectionsMultiList, course: CourseDetails, params: object = {}) {
  const page = productPage({ courseData: { courseDetails: course, currentCourseSectionId: 1 } });
  // These settings apply to playlist posts only. `popularLength` differs from its default of 5, so
  // a test can tell that the setting is used, while the other lengths keep their defaults.
  const config = { showRecentlyAdded: true, showRecentlyPlayed: true, showPopular: true, popularLength: 2 };
  const screens = { newsfeedCourseDetailsSections: { courseEmbedVideoPlaylist: { config } } };
  render(
    <TavorProvider tavorCtx={{ mobileTemplateConfig: { screen: screens } }}>
      <View
        {...page}
        helper={productPageHelper}
        params={params as never}
        bookmarks={[]}
        removeBookmark={async () => true}
        lastAccessedLessons={{ 40: { lessonId: 13 } }}
      />
    </TavorProvider>,
  );
  return page.callbacks;
}
/**
 * `queryAllByText` returns an empty array if nothing matches, so a test can also expect that no
 * text is drawn.
 */
const drawn = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ props }) => String(props.children).trim());
const playlist = { postTypeDetails: { id: 121 } };

test("a playlist shows recently played, new and popular lessons above its sections", () => {
  // Lessons 10 to 13 get 3, 0, 7 and 3 likes, and each is a day newer than the one before.
  const liked = [3, 0, 7, 3].map(
    (likeCount, at): Given => [10 + at, { likeCount, createdAt: `2026-03-0${at + 1}` }],
  );
  open(SectionsMultiList, courseOf([liked]), playlist);
  // One array per row. Lesson 13 is the last played one set in `open`, and then all four follow
  // from new to old. Of the popular ones, 12 leads with 7 likes, and 10 comes before 13, which has
  // as many likes but no longer fits into the length of 2. The section keeps its own order.
  expect(drawn(/^Lesson/)).toEqual(
    [[13], [13, 12, 11, 10], [12, 10], [10, 11, 12, 13]].flat().map((id) => `Lesson ${id}`),
  );
  screen.unmount();
  // A post of type 7 has no rails, so each lesson is drawn once, in its section.
  open(SectionsMultiList, courseOf([liked]), { postTypeDetails: { id: 7 } });
  expect(drawn(/^Lesson/)).toHaveLength(4);
});

test("a long section shows its first lessons and a link to all lessons", () => {
  const lessons = (first: number, count: number) =>
    Array.from({ length: count }, (_, at): Given => [first + at]);
  // The first section has exactly as many lessons as fit, the second has two more. `getByText`
  // throws if there are several matches, so the press also proves that only the second section has
  // a link.
  const callbacks = open(SectionsMultiList, courseOf([lessons(10, 5), lessons(20, 7)]));
  expect(drawn(/^Lesson 2/)).toHaveLength(5);
  fireEvent.press(screen.getByText("VIEW ALL"));
  expect(callbacks.goToCourseDetailsLessons).toHaveBeenCalledWith(40, 2);
});

const tagged = (...tags: string[]) => tags.map((lessonTag, at): Given => [10 + at, { lessonTag }]);
// Neighbours with the same tag share a heading, but a tag that returns after another one gets a
// new heading. Lessons without a tag come under "Others", unless no lesson has a tag: then there
// are no headings at all.
test.each([
  ["several tags", tagged("A", "A", "B", "A", ""), ["A", "B", "A", "Others"]],
  ["no tags", tagged("", ""), []],
])("lessons with %s", (_, lessons, titles) => {
  open(Lessons, courseOf([[[5]], lessons]), { sectionId: "2" });
  // The page shows the section from the route, not the section of the last played lesson.
  screen.getByText(`Section 2 (${lessons.length})`);
  expect(drawn(/^(.|Others)$/)).toEqual(titles);
});

const stranger = { enrollmentState: 0 };
// The last column names the expected callback, and undefined means that the learner stays. With
// `isDirtyData`, even a learner who isn't enrolled is not redirected.
test.each([
  [Sections, { ...stranger, isFree: true }, "goToCheckout"],
  [Sections, stranger, "goToCourseDetails"],
  [SectionsMultiList, stranger, "goToCheckout"],
  [SectionsMultiList, { ...stranger, isFree: true }, undefined],
  [Sections, { ...stranger, isDirtyData: true }, undefined],
  [Sections, {}, undefined],
] as const)("%p redirects learners for a course with %j to: %s", (View, facts, way) => {
  const callbacks = open(View, courseOf([[[5]]], facts));
  const ways = ["goToCheckout", "goToCourseDetails"] as const;
  // Collects both ways, so a test also fails if the wrong callback is called in addition to the
  // right one.
  const taken = ways.filter((name) => jest.mocked(callbacks[name]).mock.calls.length);
  expect(taken).toEqual(way ? [way] : []);
});

test("learners who come back from the checkout aren't redirected again when the course is refetched", () => {
  const leadOn = jest.fn();
  const { SUCCESS, IN_PROGRESS } = fetchStatus;
  const courseData = { courseDetails: courseOf([[[5]]], stranger) };
  const fetched = (courseFetchStatus: FetchStatus) =>
    productPage({ courseData, data: { courseFetchStatus } }).data;
  const view = renderHook((data: ProductPageData) => useAdmission(data, leadOn), {
    initialProps: fetched(SUCCESS),
  });
  // `rerender` keeps the same hook instance, as on a page that stays mounted during a refetch. A
  // hook that reacted to every `SUCCESS` would call `leadOn` twice here.
  view.rerender(fetched(IN_PROGRESS));
  view.rerender(fetched(SUCCESS));
  expect(leadOn).toHaveBeenCalledTimes(1);
});
