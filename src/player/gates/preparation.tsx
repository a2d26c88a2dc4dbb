/*
 * Runs once when the slide mounts and renders the player unchanged; a signature requested here is
 * picked up later by `readyNow`.
 */
import { type ComponentType, useEffect, useEffectEvent } from "react";
import { prepareVideo } from "@/platform/video";
import { isMediaTavoLive, type SlideProps, usePlayerStore } from "../core";
import { readyAhead } from "./readiness";

/** Prepares a video while the learner still sees its thumbnail, so that playback starts without delay. */
export function connectPreparation<Props extends SlideProps>(Player: ComponentType<Props>) {
  function PreparedSlide(props: Props) {
    const store = usePlayerStore();
    const prepare = useEffectEvent(() => {
      prepareVideo();
      const { mySlideId, type } = props.data;
      // A slide that isn't idle gets no early request. The state is read from the store directly,
      // so changes to it don't render this component again.
      const isWaiting = store.getState().playerState[mySlideId].state === "idle";
      if (isWaiting && !isMediaTavoLive(type)) readyAhead(store, props);
    });
    useEffect(() => prepare(), []);
    return <Player {...props} />;
  }
  return PreparedSlide;
}
