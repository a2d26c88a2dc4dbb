import { type ComponentType, useEffect, useState } from "react";
import { navigateBack } from "@/navigation";
import { useWindowSize } from "@/platform/device";
import type { SlideProps } from "./lazyLoader";
import { playerStateChanged } from "./store/actions";
import { PlayerStoreProvider } from "./store/binding";
import type { PlayerStore } from "./store/playerStore";

/**
 * Data that a slide passes to the separate screen that it opens. The route contains only an id, because routes are
 * stored and logged.
 */
export interface LentSlide extends Omit<SlideProps, "dimensions"> {
  store: PlayerStore;
}

const lent = new Map<number, LentSlide>();

export function lendSlide(navigationId: number, slide: LentSlide): void {
  lent.set(navigationId, slide);
}

/**
 * Must be called when a lesson closes. Deletes the data that its slides have passed to separate screens,
 * because this data contains the learner's details and signed URLs.
 */
export function takeSlidesBack(lesson: PlayerStore): void {
  for (const [visit, { store }] of lent) if (store === lesson) lent.delete(visit);
}

interface ScreenProps {
  route: { params?: { navigationId?: number } };
}

/** Creates a separate screen for a slide's player. It uses the store of the lesson that opened the screen. */
export function ConnectStandalonePlayer<Own extends ScreenProps>(Player: ComponentType<SlideProps>) {
  function StandaloneScreen({ route }: Own) {
    const dimensions = useWindowSize();
    const visit = route.params?.navigationId ?? 0;
    const [slide] = useState(() => lent.get(visit));
    useEffect(() => {
      if (!slide) return;
      // Stops the slide when the screen closes, unless the slide has been opened again in the meantime.
      return () => {
        if ([...lent.values()].at(-1) === slide)
          slide.store.dispatch(playerStateChanged(slide.data.mySlideId, "idle"));
        lent.delete(visit);
      };
    }, [slide, visit]);
    // After a restart of the app, the route is restored without the data of the lesson, so the screen closes.
    useEffect(() => {
      if (!slide) navigateBack();
    }, [slide]);
    if (!slide) return null;
    const { store, ...props } = slide;
    return (
      <PlayerStoreProvider store={store}>
        <Player {...props} dimensions={dimensions} />
      </PlayerStoreProvider>
    );
  }
  return StandaloneScreen;
}
