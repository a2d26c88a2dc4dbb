/*
 * Checks that `useWatchTime` counts the right seconds and stores the right position when the app
 * goes to the background, the clock is changed or timers stand still. `watch` mounts the hook with
 * a real player store and a small app store, and collects the reports in an array. The tests then
 * move time in two ways: Jest's timer functions also fire the hook's interval, while `rest` moves
 * just the monotonic clock.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { ContentType } from "@/core/enums";
import { type Bundle, composeStore, StoreProvider } from "@/core/store";
import type { WatchTimeReport } from "@/courses";
import { type AppPhase, appState } from "@/platform/app-state";
import { createPlayerStore, PlayerStoreProvider, playerProgress } from "../core";
import { buildPlayerState, type LessonInput } from "./initialState";
import { useWatchTime } from "./useWatchTime";

/** Measures the watch time of a lesson. The returned `turn` moves the app to the background and back. */
async function watch(fileType: number, isPodcastPlayer: boolean) {
  // Must come before the hook is mounted, so that its interval and `performance.now()` use the
  // fake clock.
  jest.useFakeTimers();
  let isActive = true;
  const learner = {
    name: "learner",
    selectSharedIsUserIsActive: () => isActive,
    // Without an allowance, the play time check returns early and can't stop the slide.
    selectCurrentCoursePlayTimeRestrictionDetails: () => null,
    // A playing podcast calls this on a late tick while the learner is inactive. Reports from
    // ticks can go out after that.
    doUpdateUserInactivity: (value: boolean) => () => {
      isActive = value;
    },
  } as unknown as Bundle;
  let tell: (phase: AppPhase) => void = () => undefined;
  jest.spyOn(appState, "subscribe").mockImplementation((listener) => {
    tell = listener;
    return () => undefined;
  });
  const lesson = {
    slideData: [{ uri: "https://c.test/a.mpd", fileType, slideState: 4 }],
    lessonData: { lessonId: 88, schoolId: 7, isAutoPlay: true },
    playerConfigurations: { isPodcastPlayer },
    lessonBookmarkData: {},
  } as unknown as LessonInput;
  const reports: WatchTimeReport[] = [];
  const callbacks = { sendTAVOWatchTimeAnalytics: (report: WatchTimeReport) => void reports.push(report) };
  const store = createPlayerStore(buildPlayerState(lesson, 0));
  const app = composeStore([learner]);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={app}>
      <PlayerStoreProvider store={store}>{children}</PlayerStoreProvider>
    </StoreProvider>
  );
  const view = await renderHook(() => useWatchTime({ lessonData: lesson.lessonData, callbacks }), {
    wrapper,
  });
  // The flag changes before the listener runs, so the hook already sees the new value when it
  // handles the phase.
  const turn = (phase: AppPhase) => {
    isActive = phase === "active";
    tell(phase);
  };
  return { store, reports, turn, unmount: view.unmount };
}

/** Lets time pass while the phone has paused all timers. */
function rest(ms: number) {
  // Read before the spy is replaced, so repeated calls add up: two calls with 1000 move the clock
  // by 2000. The difference in `Date.now()` lets later timer advances count as well.
  const later = performance.now() + ms;
  const start = Date.now();
  jest.spyOn(performance, "now").mockImplementation(() => later + Date.now() - start);
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const secondsIn = (reports: WatchTimeReport[]) =>
  reports.reduce((sum, { timeWatched }) => sum + timeWatched, 0);

// The tick at 5 seconds reports 5, and going to the background reports the other 3. The hour away
// isn't counted. After the return, the first tick comes after 2 seconds and is merged into the
// next one, which reports 7. The sum is 15.
test("counts no watch time while the app is in the background, and stores the position before", async () => {
  const { store, reports, turn, unmount } = await watch(ContentType.ENCRYPTED_VIDEO, false);
  jest.advanceTimersByTime(8000);
  store.dispatch(playerProgress(0, { currentTime: 600 }));
  turn("background");
  expect(reports.at(-1)?.currentPosition.currentVideoTime).toBe(600);
  rest(3_600_000);
  turn("active");
  jest.advanceTimersByTime(7000);
  await unmount();
  expect(secondsIn(reports)).toBe(15);
});

// The values are one day forwards and backwards. The reports contain 5, 10 and, on unmounting, 5
// seconds.
test.each([86_400_000, -86_400_000])(
  "measures the same watch time if the phone's clock changes by %i ms",
  async (change) => {
    const { reports, unmount } = await watch(ContentType.ENCRYPTED_VIDEO, false);
    jest.advanceTimersByTime(8000);
    jest.setSystemTime(Date.now() + change);
    jest.advanceTimersByTime(12_000);
    await unmount();
    expect(secondsIn(reports)).toBe(20);
  },
);

test("stores the position of a podcast in the background, although timers are paused", async () => {
  const { store, reports, turn } = await watch(ContentType.ENCRYPTED_AUDIO, true);
  turn("background");
  // A progress event replaces the timer when more than 10 seconds have passed since the last tick.
  // With one event per second, ticks are 11 seconds apart, so the stored position lags behind 60
  // but must exceed 45.
  for (let second = 1; second <= 60; second++) {
    rest(1000);
    store.dispatch(playerProgress(0, { currentTime: second }));
  }
  expect(reports.at(-1)?.currentPosition.currentVideoTime).toBeGreaterThan(45);
});
