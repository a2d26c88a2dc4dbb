import type { ComponentType } from "react";
import { View } from "react-native";
import type { LessonData, PlayerCallbacks, SlideData } from "./models";
import { usePlayerState } from "./store/binding";
import type { PlayerTheme } from "./theme";

/** What every player of a kind of media gets, and every wrapper around it. */
export interface SlideProps {
  data: SlideData;
  /** Lesson, course and learner. */
  params: LessonData;
  callbacks: PlayerCallbacks;
  theme: PlayerTheme;
  dimensions: { width: number; height: number };
}

const full = { flex: 1 } as const;

/** Mounts a slide's player only while the slide is in front: the player of the slide before ends with it. */
export function connectLazyLoader<Props extends SlideProps>(Player: ComponentType<Props>) {
  function LazySlide(props: Props) {
    const isInFront = usePlayerState(({ sliderState }) => sliderState.current_slide === props.data.mySlideId);
    return isInFront ? <Player {...props} /> : <View style={full} />;
  }
  return LazySlide;
}
