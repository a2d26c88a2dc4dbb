/*
 * Buttons that step through the slide by ten seconds or move to a neighbouring lesson. Seeking
 * goes through the store with `seekStep`, while changing the lesson is left to the callbacks of
 * the page.
 */
import { iconConstants } from "@/assets";
import { SeekButton, SkipButton } from "@/ui-mobile/player";
import {
  eventType,
  type PlayerStore,
  type SlideProps,
  seekSlide,
  usePlayerStore,
  useSlideState,
} from "../core";

const STEP_SECONDS = 10;

export function seekStep(store: PlayerStore, slideId: number, isForward: boolean): void {
  // Reading the time from the store at the press means that quick presses don't depend on a render
  // in between, and the buttons needn't render on each tick of playback.
  const { currentTime } = store.getState().playerState[slideId];
  // From second 42, this gives 52 forward or 32 back. The event type passed on tells the two
  // directions apart.
  const target = currentTime + (isForward ? STEP_SECONDS : -STEP_SECONDS);
  seekSlide(store, slideId, target, isForward ? eventType.VIDEO_SEEK_F : eventType.VIDEO_SEEK_B);
}

function SeekStep({ data, isForward }: SlideProps & { isForward: boolean }) {
  const store = usePlayerStore();
  const playingState = useSlideState(data.mySlideId, (slide) => slide.state);
  return (
    <SeekButton
      playingState={playingState}
      onPress={() => seekStep(store, data.mySlideId, isForward)}
      label={isForward ? "10 seconds forward" : "10 seconds back"}
      iconName={isForward ? iconConstants.forward10 : iconConstants.replay10}
      isPodcastPlayer={data.isPodcastPlayer}
    />
  );
}

export const SeekBackward = (props: SlideProps) => <SeekStep {...props} isForward={false} />;
export const SeekForward = (props: SlideProps) => <SeekStep {...props} isForward />;

interface LessonStepProps extends SlideProps {
  disabled: boolean;
}

/**
 * The callback is optional; without it, a press does nothing. It receives the id of the current
 * lesson, not of the next one.
 */
export const NextLesson = ({ params, callbacks, disabled }: LessonStepProps) => (
  <SkipButton
    label="Next lesson"
    iconName="Skip-forward"
    disabled={disabled}
    onPress={() => callbacks.onGoToNextLesson?.(params.lessonId)}
  />
);

export const PreviousLesson = ({ params, callbacks, disabled }: LessonStepProps) => (
  <SkipButton
    label="Previous lesson"
    iconName={iconConstants.skipBack}
    disabled={disabled}
    onPress={() => callbacks.onGoToPrevLesson?.(params.lessonId)}
  />
);
