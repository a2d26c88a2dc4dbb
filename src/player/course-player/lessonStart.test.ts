/*
 * Tests at which slide and second a lesson starts, given the requested place, the place where the
 * learner left it, and its slides. Some tests pass the result of one settleStart call into the
 * next, to check when a new jump is due.
 */
import type { AccessingLesson, Slides } from "@/courses";
import { noteFollowed, type StartSources, settleStart } from "./lessonStart";

const slides = {
  slideIds: [1, 2],
  slideDetails: { 1: { fileId: 70 }, 2: { fileId: 71 } },
} as unknown as Slides;
/**
 * File 71 belongs to the second slide, so continuing here means index 1. The 300.6 seconds in the
 * link are expected as 300.
 */
const left = { serverFileId: 71, link: "?link:1:300.6:film.mp4", filePositions: {} };
const asked = (place: Partial<AccessingLesson> = {}) => ({ lessonId: 5, ...place }) as AccessingLesson;
const from = (request: AccessingLesson | null, more: Partial<StartSources> = {}): StartSources => ({
  lessonId: 5,
  request,
  left,
  slides,
  isRestored: true,
  ...more,
});
const placeOf = ({ start }: ReturnType<typeof settleStart>) => [
  start.initialSlideIdx,
  start.initialSlideSeekPos,
];

// The third row requests lesson 4 while lesson 5 is opened, so the bookmark at 90 must not be
// applied. In the fourth, a bookmark without a position still wins over the place where the
// learner left.
test.each([
  ["continues where the learner left the lesson", from(asked()), [1, 300]],
  ["starts at the requested bookmark", from(asked({ initialSlideSeekPos: 90 })), [0, 90]],
  [
    "starts at the beginning if it replaces the requested lesson",
    from(asked({ lessonId: 4, initialSlideSeekPos: 90 }), { left: undefined }),
    [0, 0],
  ],
  ["starts at a bookmark at the beginning of the lesson", from(asked({ currentBookMarkIdTs: 1 })), [0, 0]],
  [
    "starts at the beginning if the file that was playing no longer exists",
    from(asked(), { left: { ...left, serverFileId: 9 } }),
    [0, 0],
  ],
])("%s", (_name, sources, place) => expect(placeOf(settleStart(undefined, sources))).toEqual(place));

test("jumps once for each request, and ignores the progress of playback", () => {
  const first = settleStart(undefined, from(asked({ initialSlideSeekPos: 90 })));
  const later = from(first.request, { left: { ...left, link: "?link:1:310:film.mp4" } });
  // toBe demands the very same object: the same request with newer progress, 310 instead of 300,
  // must not cause a jump.
  expect(settleStart(first, later)).toBe(first);
  // Equal in content but a new object, so it counts as a new request and raises `turn` by one.
  const again = settleStart(first, from(asked({ initialSlideSeekPos: 90 })));
  expect([placeOf(again), again.turn]).toEqual([[0, 90], first.turn + 1]);
  // Tapping the lesson that is already playing changes nothing.
  expect(settleStart(again, from(asked())).start).toBe(again.start);
});

test("continues where the learner left a lesson that was first opened at a bookmark", () => {
  const request = asked({ initialSlideSeekPos: 90, isAutoPlay: true });
  // Marks this request as followed, so its position 90 and its autoplay no longer apply.
  noteFollowed(request);
  const { start } = settleStart(undefined, from(request));
  expect(start).toEqual({ initialSlideIdx: 1, initialSlideSeekPos: 300, isAutoPlay: false });
});

test("uses stored positions that are loaded after the lesson was opened", () => {
  // With nothing restored yet, the lesson starts at 0. The second call has the stored position and
  // moves the start, although no request was made.
  const early = settleStart(undefined, from(null, { left: undefined, isRestored: false }));
  expect([placeOf(early), placeOf(settleStart(early, from(null)))]).toEqual([
    [0, 0],
    [1, 300],
  ]);
});
