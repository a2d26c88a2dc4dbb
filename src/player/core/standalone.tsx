import { type ComponentType, useEffect, useState } from "react";
import { navigateBack } from "@/navigation";
import { useWindowSize } from "@/platform/device";
import type { SlideProps } from "./lazyLoader";
import { playerStateChanged } from "./store/actions";
import { PlayerStoreProvider } from "./store/binding";
import type { PlayerStore } from "./store/playerStore";

/** What a slide hands to the screen it opens. The route names only the visit: it is stored and written to logs. */
export interface LentSlide extends Omit<SlideProps, "dimensions"> {
  store: PlayerStore;
}

const lent = new Map<number, LentSlide>();

export function lendSlide(navigationId: number, slide: LentSlide): void {
  lent.set(navigationId, slide);
}

/** A slide knows its learner and the way to the media: nothing of it stays when the lesson has closed. */
export function takeSlidesBack(lesson: PlayerStore): void {
  for (const [visit, { store }] of lent) if (store === lesson) lent.delete(visit);
}

interface ScreenProps {
  route: { params?: { navigationId?: number } };
}

/** Makes a screen of its own for a slide's player, which works on the lesson that opened it. */
export function ConnectStandalonePlayer<Own extends ScreenProps>(Player: ComponentType<SlideProps>) {
  function StandaloneScreen({ route }: Own) {
    const dimensions = useWindowSize();
    const visit = route.params?.navigationId ?? 0;
    const [slide] = useState(() => lent.get(visit));
    useEffect(() => {
      if (!slide) return;
      // Whatever closed the screen: nothing of the slide plays any more, unless it was opened again meanwhile.
      return () => {
        if ([...lent.values()].at(-1) === slide)
          slide.store.dispatch(playerStateChanged(slide.data.mySlideId, "idle"));
        lent.delete(visit);
      };
    }, [slide, visit]);
    // A restart brings the route back without the lesson.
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
