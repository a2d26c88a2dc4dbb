import { markLesson } from "../markLesson";
import {
  playerClearError,
  playerError,
  playerProgress,
  playerStateChanged,
  sliderClearError,
} from "./actions";
import { playerReducer } from "./reducers";
import type { PlayerState } from "./state";

const slide = (mySlideId: number) => ({ mySlideId, state: "playing", buffering: true, isError: false });
const lesson = {
  sliderState: { current_slide: 1, isError: true, errorDesc: { errType: 1 } },
  playerState: [slide(0), slide(1)],
  slideInfo: [],
} as unknown as PlayerState;

test("an action changes its own slide and leaves all others as they are", () => {
  const { playerState, sliderState } = playerReducer(lesson, playerProgress(1, { currentTime: 7 }));
  expect(playerState[1]).toMatchObject({ currentTime: 7, state: "playing" });
  expect(playerState[0]).toBe(lesson.playerState[0]);
  expect(sliderState).toBe(lesson.sliderState);
  expect(playerReducer(lesson, { type: "@elsewhere/other" })).toBe(lesson);
});

test("an idle slide has let go of its player", () => {
  const playing = playerReducer(lesson, {
    type: "reference",
    slide_id: 0,
    value: { seekTo: () => undefined },
  });
  const [idle] = playerReducer(playing, playerStateChanged(0, "idle")).playerState;
  expect(idle).toMatchObject({ state: "idle", buffering: false, reference: undefined });
});

test("a failed slide is idle; clearing its error clears the lesson's, but not the other way round", () => {
  const failed = playerReducer(lesson, playerError(0, { errType: 8 }, "https://media.test/a"));
  expect(failed.playerState[0]).toMatchObject({ isError: true, state: "idle", errorDesc: { errType: 8 } });
  const lessonCleared = playerReducer(failed, sliderClearError());
  expect([lessonCleared.sliderState.isError, lessonCleared.playerState[0].isError]).toEqual([false, true]);
  const cleared = playerReducer(failed, playerClearError(0));
  expect([cleared.sliderState.isError, cleared.playerState[0].isError]).toEqual([false, false]);
});

test("a lesson counts as completed at once, and no longer when the server refuses", async () => {
  const shown: unknown[] = [];
  const store = { dispatch: ({ value }: { value?: unknown }) => shown.push(value) } as never;
  const markAsComplete = jest.fn(async () => false);
  await markLesson(store, { markAsComplete }, { lessonId: 88, courseId: 1003 }, true);
  expect(markAsComplete).toHaveBeenCalledWith(true, 88, 1003);
  expect(shown).toEqual([true, false]);
});
