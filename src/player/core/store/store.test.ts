/*
 * Checks the reducer through the real action creators, and `markLesson` with a fake store and
 * server call. The reducer tests share one `lesson` object, which works because the reducer
 * returns new objects instead of changing its input.
 */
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
/**
 * Holds just the members that these tests need, hence the cast. The lesson starts with an error so
 * that clearing it can be observed.
 */
const lesson = {
  sliderState: { current_slide: 1, isError: true, errorDesc: { errType: 1 } },
  playerState: [slide(0), slide(1)],
  slideInfo: [],
} as unknown as PlayerState;

test("changes only the slide of the action and keeps all others", () => {
  const { playerState, sliderState } = playerReducer(lesson, playerProgress(1, { currentTime: 7 }));
  expect(playerState[1]).toMatchObject({ currentTime: 7, state: "playing" });
  // `toBe` compares identity, so an equal copy of the slide would fail here.
  expect(playerState[0]).toBe(lesson.playerState[0]);
  expect(sliderState).toBe(lesson.sliderState);
  expect(playerReducer(lesson, { type: "@elsewhere/other" })).toBe(lesson);
});

test("releases the media player of an idle slide", () => {
  // Gives the slide a handle first, as there would otherwise be nothing to release.
  const playing = playerReducer(lesson, {
    type: "reference",
    slide_id: 0,
    value: { seekTo: () => undefined },
  });
  const [idle] = playerReducer(playing, playerStateChanged(0, "idle")).playerState;
  expect(idle).toMatchObject({ state: "idle", buffering: false, reference: undefined });
});

test("makes a failed slide idle, and clears the lesson's error with the slide's, but not the reverse", () => {
  const failed = playerReducer(lesson, playerError(0, { errType: 8 }, "https://media.test/a"));
  expect(failed.playerState[0]).toMatchObject({ isError: true, state: "idle", errorDesc: { errType: 8 } });
  const lessonCleared = playerReducer(failed, sliderClearError());
  expect([lessonCleared.sliderState.isError, lessonCleared.playerState[0].isError]).toEqual([false, true]);
  // Starts again from `failed`, where both errors are still set, and not from `lessonCleared`.
  const cleared = playerReducer(failed, playerClearError(0));
  expect([cleared.sliderState.isError, cleared.playerState[0].isError]).toEqual([false, false]);
});

test("marks a lesson as completed at once, and reverts this if the server rejects it", async () => {
  const shown: unknown[] = [];
  // Records the value of each dispatched action, so `shown` lists what the learner would see, in
  // order.
  const store = { dispatch: ({ value }: { value?: unknown }) => shown.push(value) } as never;
  const markAsComplete = jest.fn(async () => false);
  await markLesson(store, { markAsComplete }, { lessonId: 88, courseId: 1003 }, true);
  expect(markAsComplete).toHaveBeenCalledWith(true, 88, 1003);
  expect(shown).toEqual([true, false]);
});
