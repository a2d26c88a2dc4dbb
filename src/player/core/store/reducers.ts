/*
 * Computes the next state of a lesson from two tables, one for the lesson as a whole and one for a
 * single slide. Each entry returns just the members that change, and `playerReducer` merges them
 * into `sliderState` or into the slide whose `mySlideId` equals the action's `slide_id`. A type
 * that is in both tables changes both parts.
 */
import { actions } from "./actions";
import type { PlayerState, SlidePlayState, SliderState } from "./state";

// biome-ignore lint/suspicious/noExplicitAny: each entry knows the members of the action it handles
type Payload = any;
type Changes<State> = Record<string, (action: Payload) => Partial<State>>;

const sliderChanges: Changes<SliderState> = {
  [actions.SLIDE_CHANGED]: ({ curSlide, prevSlide }) => ({
    current_slide: curSlide,
    previous_slide: prevSlide,
    show_controls: Date.now(),
  }),
  [actions.SLIDE_ZOOMED]: ({ value }) => ({ slide_zoomed: value }),
  [actions.CURRENT_ORIENTATION]: ({ orientation }) => ({ current_orientation: orientation }),
  [actions.OVERLAY_SCREEN]: ({ overlay_screen }) => ({ overlay_screen }),
  [actions.SLIDER_ERROR]: ({ value }) => ({ isError: true, errorDesc: value }),
  // This type is in both tables. Without a `slide_id` no slide matches, so the errors of the
  // slides stay.
  [actions.CLEAR_ERROR]: () => ({ isError: false, errorDesc: {} }),
  [actions.SHOW_CONTROLS]: ({ value }) => ({ show_controls: value }),
  [actions.CONTROLS_FOCUSED]: ({ value }) => ({ controls_focused: value }),
  [actions.SET_LESSON_CHANGE_OVERLAY_STATUS]: ({ value }) => ({ lessonChangeOverlayStatus: value }),
  // Compares with undefined because 0 is a valid target: dragging to the very start still counts
  // as seeking.
  [actions.VIDEO_SEEKING]: ({ target }) => ({
    video_seeking: target !== undefined,
    seek_target: target,
    show_controls: Date.now(),
  }),
  [actions.RESIZE_MODE]: ({ value }) => ({ resize_mode: value }),
  [actions.LESSON_COMPLETED_STATUS]: ({ value }) => ({ is_lesson_completed: value }),
  [actions.RESET_SLIDER_POSITION]: ({ value }) => ({ reset_slider_position: value, current_slide: 0 }),
  [actions.SET_BOOKMARK_DATA]: ({ value }) => value,
  [actions.PLAY_TIME_LEFT]: ({ value }) => ({ playTimeLeft: value }),
};

const playerChanges: Changes<SlidePlayState> = {
  // An idle slide drops its handle, so the controls can't seek in a player that has stopped. Other
  // states keep the handle and the buffering flag.
  [actions.STATE_CHANGED]: ({ value }) =>
    value === "idle" ? { state: value, buffering: false, reference: undefined } : { state: value },
  [actions.LIVE_STATE_CHANGED]: ({ value }) => value,
  [actions.BUFFERING]: ({ value }) => ({ buffering: value }),
  // Merges partial progress: `{ currentTime: 7 }` moves the position and leaves `duration` as it
  // was.
  [actions.PROGRESS]: ({ value }) => value,
  [actions.RATE]: ({ value }) => ({ rate: value }),
  [actions.ERROR]: ({ value }) => ({ isError: true, errorDesc: value, state: "idle", buffering: false }),
  [actions.CLEAR_ERROR]: () => ({ isError: false, errorDesc: {} }),
  [actions.REF]: ({ value }) => ({ reference: value }),
  [actions.CURRENT_RESOLUTION]: ({ value, resolutionText }) => ({
    curResolution: value,
    curResolutionText: resolutionText || "Auto",
  }),
  [actions.METADATA]: ({ dataSize, duration, videoTracks, audioTracks }) => ({
    datasize: dataSize,
    duration,
    videoTracks,
    audioTracks,
  }),
  [actions.TOGGLE_FULLSCREEN]: ({ value }) => ({ isFullScreen: value }),
  // The timestamp makes a repeated reset visible as a change, even if `currentTime` is already 0.
  [actions.RESET_PLAYER_POSITION]: ({ value }) => ({
    resetPlayerPosition: value,
    currentTime: 0,
    playableDuration: 0,
    seekableDuration: 0,
    buffering: true,
  }),
  [actions.PDF_PLAYER_SET_ZOOM]: ({ value }) => ({ zoomValue: value }),
};

type PlayerAction = { type: string } & Record<string, unknown>;

/**
 * Parts of the state that an action doesn't change keep their identity, so that components that read them don't
 * re-render.
 */
export function playerReducer(state: PlayerState, action: PlayerAction): PlayerState {
  const changeSlider = sliderChanges[action.type];
  const changeSlide = playerChanges[action.type];
  if (action.type === actions.SLIDE_DATA)
    return { ...state, slideInfo: action.payload as PlayerState["slideInfo"] };
  // Redux also sends its own initial action through here, which must leave the state untouched.
  if (!changeSlider && !changeSlide) return state;
  // With `slide_id` 1, slide 1 is copied and slide 0 remains the same object, though the array
  // around them is new.
  return {
    ...state,
    sliderState: changeSlider ? { ...state.sliderState, ...changeSlider(action) } : state.sliderState,
    playerState: changeSlide
      ? state.playerState.map((slide) =>
          slide.mySlideId === action.slide_id ? { ...slide, ...changeSlide(action) } : slide,
        )
      : state.playerState,
  };
}
