import { useEffect } from "react";
import { navigatorScreens as routes } from "@/core/constants";
import { getCurrentRouteName } from "@/navigation";
import { appState } from "@/platform/app-state";
import { keepAwake } from "@/platform/keep-awake";
import { network } from "@/platform/network";
import { orientation, useOrientation } from "@/platform/orientation";
import {
  isMediaPdf,
  networkState,
  orientationChanged,
  playerStateChanged,
  updateNetworkState,
  usePlayerState,
  usePlayerStore,
} from "../core";

const noteNetwork = ({ isConnected }: { isConnected: boolean }) =>
  updateNetworkState(isConnected ? networkState.NETWORK_ONLINE : networkState.NETWORK_OFFLINE);

/** Updates the lesson's store when the orientation, the network or the state of the app changes. */
export function useDevice(): void {
  const store = usePlayerStore();
  const held = useOrientation();
  const isPodcastPlayer = usePlayerState(
    ({ sliderState }) => sliderState.playerConfigurations.isPodcastPlayer,
  );

  useEffect(keepAwake, []);

  useEffect(() => {
    // In landscape, the orientation lock isn't changed, so that the next video also opens in full screen.
    if (!isPodcastPlayer && orientation.get() === "portrait") void orientation.lock("any");
  }, [isPodcastPlayer]);

  useEffect(() => {
    store.dispatch(orientationChanged(held === "landscape" ? "LANDSCAPE" : "PORTRAIT"));
  }, [store, held]);

  useEffect(() => {
    network.getState().then(noteNetwork, () => undefined);
    return network.subscribe(noteNetwork);
  }, []);

  useEffect(() => {
    const rest = () => {
      const { sliderState, playerState } = store.getState();
      store.dispatch(playerStateChanged(playerState[sliderState.current_slide].mySlideId, "idle"));
    };
    const unsubscribe = appState.subscribe((phase) => {
      const { sliderState, playerState } = store.getState();
      const { mySlideId, myType, isError } = playerState[sliderState.current_slide];
      if (!isMediaPdf(myType)) return;
      if (phase !== "active") rest();
      // When the learner returns to the document, for example after a call, the measurement of the reading time
      // resumes.
      else if (!isError && getCurrentRouteName() === routes.STANDALONE_PDF_PLAYER)
        store.dispatch(playerStateChanged(mySlideId, "playing"));
    });
    return () => {
      unsubscribe();
      rest();
    };
  }, [store]);
}
