/*
 * Tests the calculations behind the slides without rendering anything: page offsets, the initial
 * state, late position reports, watch time, lesson changes, restarting and time formats. Stores
 * are built with `buildPlayerState`, and times are passed in as numbers, so no test waits for a
 * real clock.
 */
import { ContentType, LessonPositionType, lessonsType } from "@/core/enums";
import { setupChange } from "../controls/lessonChange";
import { revise } from "../controls/revise";
import { placesOf } from "../controls/SeekBar";
import { toHHMMSS } from "../controls/times";
import {
  createPlayerStore,
  DefaultTheme,
  isLateReport,
  type LessonData,
  playerProgress,
  playerRef,
  seekSlide,
} from "../core";
import { buildPlayerState, type LessonInput } from "./initialState";
import { isOnPage, pageAt } from "./pages";
import { createWatchClock } from "./watchClock";

test("finds the slide at a scroll offset, with pages that are 400 wide", () => {
  // One pixel of tolerance is added before dividing: 399 + 1 gives page 1, while 398 + 1 is still
  // on page 0.
  expect([398, 399, 799.5].map((offset) => pageAt(offset, 400))).toEqual([0, 1, 2]);
  // The page nearest to 600 is at 800, which is 200 away and far over the tolerance.
  expect([400, 600].map((offset) => isOnPage(offset, 400))).toEqual([true, false]);
});

const film = { uri: "https://c.test/a.mpd", fileType: ContentType.ENCRYPTED_VIDEO, slideState: 4 };
const picture = { uri: "https://c.test/a.png", fileType: ContentType.UNENCRYPTED_IMAGE, slideState: 4 };
const lesson = (more: Partial<LessonData>, ...slides: object[]) =>
  ({
    slideData: slides,
    lessonData: { lessonId: 88, schoolId: 7, lessonType: lessonsType.VIDEO, ...more },
    lessonBookmarkData: {},
  }) as LessonInput;

test("starts at the requested slide and position, and plays only this slide automatically", () => {
  const asked = { initialSlideIdx: 1, initialSlideSeekPos: 90, isAutoPlay: true };
  const { sliderState, playerState } = buildPlayerState(lesson(asked, picture, film), 0);
  expect(sliderState.current_slide).toBe(1);
  expect(playerState.map(({ state, currentTime }) => [state, currentTime])).toEqual([
    ["idle", 0],
    ["playing", 90],
  ]);
  // Index 3 doesn't exist in a lesson with two slides, so the lesson starts at the first.
  expect(buildPlayerState(lesson({ initialSlideIdx: 3 }, picture, film), 0).sliderState.current_slide).toBe(
    0,
  );
  const { slideInfo } = buildPlayerState(lesson({}, picture, film), 0);
  expect(slideInfo.map(({ shouldShowPlayTime }) => shouldShowPlayTime)).toEqual([false, true]);
});

test("prefers the kept position over the requested one if its slide exists", () => {
  const kept = { currentSlide: 1, currentVideoTime: 12 };
  const start = (...slides: object[]) => {
    const state = buildPlayerState(lesson({ initialSlideIdx: 0 }, ...slides), 0, kept);
    return [state.sliderState.current_slide, state.playerState[0].currentTime];
  };
  // The 12 seconds belong to slide 1, so slide 0 stays at 0.
  expect(start(film, film)).toEqual([1, 0]);
  // With a single slide the kept position is useless, and its 12 seconds must not end up on slide
  // 0.
  expect(start(film)).toEqual([0, 0]);
});

test("ignores old positions after a jump until the media player has followed, at most four times", () => {
  const store = createPlayerStore(buildPlayerState(lesson({}, film), 0));
  store.dispatch(playerRef(0, { seekTo: () => undefined }));
  store.dispatch(playerProgress(0, { currentTime: 8, duration: 600 }));
  const since = (...reports: number[]) => reports.map((seconds) => isLateReport(store, 0, seconds));
  seekSlide(store, 0, 300);
  // 8.5 and 9 are still from before the jump. 300.2 shows that it has arrived, and from then on
  // even 9 is a real position.
  expect(since(8.5, 9, 300.2, 9)).toEqual([true, true, false, false]);
  seekSlide(store, 0, 300);
  // The fifth report is accepted, so a media player that never reaches the target can't block the
  // position forever.
  expect(since(8, 8, 8, 8, 8)).toEqual([true, true, true, true, false]);
});

test("reports whole seconds of watch time, and carries the remainder over", () => {
  const clock = createWatchClock(0);
  expect(clock.tick(3999, true)).toBe(false);
  for (let tick = 1; tick <= 2; tick++) clock.tick(tick * 5003, true);
  // Two ticks end at 10,006 ms. Ten seconds are taken, and 6 ms stay for the next time.
  expect(clock.take()).toBe(10);
  for (let tick = 3; tick <= 200; tick++) clock.tick(tick * 5003, true);
  // The clock is now at 1,000,600 ms, which is 1000 whole seconds, less the 10 already taken.
  expect(clock.take()).toBe(990);
  // Time that ends with a tick marked false doesn't count.
  clock.tick(201 * 5003, false);
  expect(clock.take()).toBe(0);
  clock.settle(201 * 5003 + 1500, false);
  // Only the 3000 ms between the two calls count, because the stretch before the first one is
  // marked false.
  clock.settle(201 * 5003 + 4500, true);
  expect(clock.take()).toBe(3);
});

const { LAST_LESSON, INTERMEDIATE_LESSON, FIRST_LESSON } = LessonPositionType;
const ready = { slideState: 4 } as never;

// Type 1 goes to the next lesson and type 2 to the previous one. The first two rows differ only in
// position: completing the last lesson leaves nothing to count down to, hence 0 seconds and no
// next lesson.
test.each([
  [1, true, INTERMEDIATE_LESSON, "Lesson Completed", 5, true],
  [1, true, LAST_LESSON, "Lesson Completed", 0, false],
  [1, false, LAST_LESSON, "You Are In Last Lesson", 1, false],
  [1, false, null, "Opening Next Lesson", 1, false],
  [2, false, FIRST_LESSON, "You Are In First Lesson", 1, false],
  [2, false, LAST_LESSON, "Opening Previous Lesson", 1, false],
])(
  "shows the overlay for change type %i, with automatic change %s, at position %s: %s",
  (lessonChangeType, isAutoChangeLesson, lessonPosition, text, seconds, hasNext) => {
    const setup = setupChange({ lessonChangeType, isAutoChangeLesson, lessonPosition, slides: [ready] });
    expect(setup).toMatchObject({ lessonChangeText: text, seconds, hasNext });
  },
);

test.each([
  ["a document and its watch time", ContentType.UNENCRYPTED_PDF, "playing"],
  ["a picture without a loading state", ContentType.UNENCRYPTED_IMAGE, "idle"],
])("restarts %s", (_, fileType, state) => {
  // Both slides start as "idle" here, so "playing" for the document can only come from `revise`.
  const store = createPlayerStore(buildPlayerState(lesson({}, { ...picture, fileType }), 0));
  revise(store, {} as Parameters<typeof revise>[1]);
  expect(store.getState().playerState[0]).toMatchObject({ state, buffering: false });
});

test("formats times, and leaves out marks after the end", () => {
  // Fractions are cut off and not rounded, hours appear only when needed and may pass 24, and
  // negative times become zero.
  expect([59.9, 3725, 90_000, -4].map(toHHMMSS)).toEqual(["00:59", "01:02:05", "25:00:00", "00:00"]);
  // With a duration of 90, the marks at 0 and 30 remain. 91 is after the end, and undefined has no
  // place.
  expect(placesOf([0, 30, 91, undefined], 90, 400, DefaultTheme)).toHaveLength(2);
});
