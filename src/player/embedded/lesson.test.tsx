/*
 * Runs `useEmbeddedLesson` against a small store to check when the learner's stored position is
 * used as the start. `openStore` supplies fixed selectors plus one reducer whose state a test can
 * change, and `play` renders the hook with that store. The last test needs neither, and calls
 * `askForHelp` directly.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { type Action, type Bundle, composeStore, StoreProvider } from "@/core/store";
import { askForHelp } from "./askForHelp";
import type { EmbeddedPlayerProps, PlayerTicket } from "./models";
import { useEmbeddedLesson } from "./useEmbeddedLesson";

/**
 * Adds the test's own action to the store's message types, so that dispatching it passes the type
 * check.
 */
declare global {
  interface StoreMessages {
    "test/watched": { seconds: number };
  }
}

/**
 * The seconds must be the third part between colons, because `lessonStartOf` reads them from
 * there.
 */
const positions = (seconds: number) => [{ link: `?link:0:${seconds}:moss.mp4` }];

/**
 * Creates a store in which lesson 88 of course 1003 is the current lesson. The learner's stored position in this lesson
 * is 60 seconds.
 */
function openStore() {
  const learner = {
    selectSharedAuthToken: () => "t",
    selectSharedUserId: () => 101,
    selectSharedUserName: () => "Maya",
    selectSharedUserEmail: () => "maya@lumen.school",
    selectSharedUserMobileNum: () => null,
    selectSharedIsWatermarkEnabled: () => true,
    selectSharedIsUserDataWaterMarkDisabled: () => true,
    selectSharedWaterMarkMsg: () => null,
  };
  // The ids equal the defaults in `play`. If they differed, `useLessonInView` would ignore the
  // lesson details and the stored position.
  const course = {
    selectCurrentCourseId: () => 1003,
    selectCurrentLessonId: () => 88,
    selectCurrentLessonDetails: () => lesson,
    selectCurrentCourseDetails: () => null,
    selectCurrentLessonPosition: () => 3,
    selectCurrentLessonSlides: () => null,
    selectCurrentLessonBookMarks: () => noBookmarks,
    selectCurrentLessonType: () => 1,
  };
  const left = {
    name: "left",
    // Starts at 60 seconds. Actions other than `test/watched` return the same state object, so
    // they don't look like a change.
    getReducer:
      () =>
      (state = positions(60), action: Action) =>
        action.type === "test/watched" ? positions(action.seconds) : state,
    // The state is found under `left`, the name of the bundle.
    selectResumeMediaCurrentLessonSlidePositions: (state: { left: { link: string }[] }) => state.left,
  };
  return composeStore([
    { name: "course", ...learner, ...course } as unknown as Bundle,
    left as unknown as Bundle,
  ]);
}
const lesson = { id: 88, lessonType: 1, sectionId: 5, liveLessonDetails: { startTime: 1 } };
const noBookmarks: never[] = [];

async function play(props: Partial<EmbeddedPlayerProps>) {
  const store = openStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>{children}</StoreProvider>
  );
  // Created once, outside the hook's callback, so a redraw passes the same props. `props` comes
  // last and can replace the defaults.
  const host = { sourceCourseId: 1003, sourceLessonId: 88, navigateBack: () => undefined, ...props };
  const { result, rerender } = await renderHook(() => useEmbeddedLesson(host), { wrapper });
  // `lesson` is a function because `result.current` is replaced on each render. A value read here
  // would stay that of the first render.
  return { store, lesson: () => result.current.lessonData, redraw: () => rerender(undefined) };
}

test("continues where the learner left the lesson, and doesn't restart it during playback", async () => {
  const { store, lesson, redraw } = await play({});
  const first = lesson();
  expect(first).toMatchObject({ initialSlideSeekPos: 60, sectionId: 5, liveLessonData: { startTime: 1 } });
  expect(first).toMatchObject({ userName: "Maya", isUserDataWaterMarkDisabled: true });
  await act(async () => void store.dispatch({ type: "test/watched", seconds: 70 }));
  // Renders again with 70 seconds in the store. The start stays at 60, because `useStart`
  // recalculates it only if the requested content or position changes.
  await redraw();
  expect(lesson().initialSlideSeekPos).toBe(60);
});

// Each row breaks a different condition of `useLessonInView`. The last two keep course 1003 and
// lesson 88, so only the flag or the token excludes the stored position.
test.each<[string, Partial<EmbeddedPlayerProps>]>([
  ["another lesson", { sourceLessonId: 89 }],
  ["the explanation of a question", { isMockTest: true }],
  ["scanned content", { qrToken: "t", qrContentId: 88 }],
])("doesn't use the position of the current lesson for %s", async (_, content) => {
  const { lesson } = await play(content);
  expect(lesson()).toMatchObject({ initialSlideSeekPos: 0, liveLessonData: undefined });
});

test("opens the help that the page and the school's settings provide", () => {
  const went: string[] = [];
  const navigateToTroubleShoot = () => void went.push("support");
  const navigateToSystemConfigurationCheck = () => void went.push("check");
  const both = { navigateToTroubleShoot, navigateToSystemConfigurationCheck };
  const ticket = {} as PlayerTicket;
  askForHelp(both, ticket);
  askForHelp({ ...both, schoolConfigData: { show_legacy_support: true } }, ticket);
  askForHelp({ navigateToTroubleShoot }, ticket);
  // The setting 1 counts as true, but without a support function the check page is opened anyway.
  askForHelp({ navigateToSystemConfigurationCheck, schoolConfigData: { show_legacy_support: 1 } }, ticket);
  expect(went).toEqual(["check", "support", "support", "check"]);
});
