import { type ComponentType, useEffect, useEffectEvent } from "react";
import { prepareVideo } from "@/platform/video";
import { isMediaTavoLive, type SlideProps, usePlayerStore } from "../core";
import { readyAhead } from "./readiness";

/** Gets ready what a film needs while the learner still sees its picture, so that it begins at the press. */
export function connectPreparation<Props extends SlideProps>(Player: ComponentType<Props>) {
  function PreparedSlide(props: Props) {
    const store = usePlayerStore();
    const prepare = useEffectEvent(() => {
      prepareVideo();
      const { mySlideId, type } = props.data;
      const isWaiting = store.getState().playerState[mySlideId].state === "idle";
      if (isWaiting && !isMediaTavoLive(type)) readyAhead(store, props);
    });
    useEffect(() => prepare(), []);
    return <Player {...props} />;
  }
  return PreparedSlide;
}
