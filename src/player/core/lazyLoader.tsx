import type { ComponentType } from "react";
import { View } from "react-native";
import type { LessonData, PlayerCallbacks, SlideData } from "./models";
import { usePlayerState } from "./store/binding";
import type { PlayerTheme } from "./theme";

/** Props of every slide's player, and of the components that wrap it. */
export interface SlideProps {
  data: SlideData;
  /** Details of the lesson, the course and the learner. */
  params: LessonData;
  callbacks: PlayerCallbacks;
  theme: PlayerTheme;
  dimensions: { width: number; height: number };
}

const full = { flex: 1 } as const;

/** Mounts the player of a slide only while this slide is shown, so that the previous slide stops. */
export function connectLazyLoader<Props extends SlideProps>(Player: ComponentType<Props>) {
  function LazySlide(props: Props) {
    const isInFront = usePlayerState(({ sliderState }) => sliderState.current_slide === props.data.mySlideId);
    return isInFront ? <Player {...props} /> : <View style={full} />;
  }
  return LazySlide;
}
