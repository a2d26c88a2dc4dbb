/*
 * Wraps a player so that its code is loaded on first rendering, with a spinner until then. Call it
 * at module level: each call creates a new lazy component, which would start over if made during
 * rendering.
 */
import { type ComponentType, lazy, Suspense } from "react";
import { ActivityIndicator } from "react-native";
import type { SlideProps } from "../core";

const full = { flex: 1 } as const;

/** The code of a kind of media comes with its first lesson. */
export function loadPlayer<Props extends SlideProps>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  more?: Omit<Props, keyof SlideProps>,
) {
  const Player = lazy(load) as unknown as ComponentType<object>;
  function KindOfSlide(props: SlideProps) {
    return (
      <Suspense fallback={<ActivityIndicator size="large" color={props.theme.loader.color} style={full} />}>
        <Player {...props} {...more} />
      </Suspense>
    );
  }
  return KindOfSlide;
}
