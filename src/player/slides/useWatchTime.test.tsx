import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { type Bundle, composeStore, StoreProvider } from "@/core/store";
import type { WatchTimeReport } from "@/courses";
import { type AppPhase, appState } from "@/platform/app-state";
import { ContentType } from "@/ui-mobile/enums";
import { createPlayerStore, PlayerStoreProvider } from "../core";
import { buildPlayerState, type LessonInput } from "./initialState";
import { useWatchTime } from "./useWatchTime";

const lesson = {
  slideData: [{ uri: "https://c.test/a.mpd", fileType: ContentType.ENCRYPTED_VIDEO, slideState: 4 }],
  lessonData: { lessonId: 88, schoolId: 7, isAutoPlay: true },
  lessonBookmarkData: {},
} as unknown as LessonInput;
const learner = {
  name: "learner",
  selectSharedIsUserIsActive: () => true,
  selectCurrentCoursePlayTimeRestrictionDetails: () => null,
} as unknown as Bundle;

test("a film that rests while the phone is in a pocket uses up no watch time", async () => {
  jest.useFakeTimers();
  let turn: (phase: AppPhase) => void = () => undefined;
  jest.spyOn(appState, "subscribe").mockImplementation((listener) => {
    turn = listener;
    return () => undefined;
  });
  const reports: WatchTimeReport[] = [];
  const callbacks = { sendTAVOWatchTimeAnalytics: (report: WatchTimeReport) => void reports.push(report) };
  const store = createPlayerStore(buildPlayerState(lesson, 0));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={composeStore([learner])}>
      <PlayerStoreProvider store={store}>{children}</PlayerStoreProvider>
    </StoreProvider>
  );
  const view = await renderHook(() => useWatchTime({ lessonData: lesson.lessonData, callbacks }), {
    wrapper,
  });
  jest.advanceTimersByTime(8000);
  turn("background");
  jest.setSystemTime(Date.now() + 3_600_000); // the phone stops all timers meanwhile
  turn("active");
  jest.advanceTimersByTime(7000);
  await view.unmount();
  expect(reports.reduce((sum, { timeWatched }) => sum + timeWatched, 0)).toBe(15);
  jest.useRealTimers();
});
