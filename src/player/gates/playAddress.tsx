import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { navigateBack } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { PlayerContainer } from "@/ui-mobile/player";
import {
  hasOwnScreen,
  isMediaAudioVideo,
  playerBuffering,
  playerError,
  type SlideData,
  type SlideProps,
  usePlayerStore,
  useSlideState,
} from "../core";
import { ErrorPanel } from "../errors/ErrorPanel";
import { type Readiness, readyNow } from "./readiness";
import { SlidePicture } from "./SlidePicture";

/** Props of a slide's player after its URL has been signed. */
export interface ReadySlideProps extends SlideProps {
  data: SlideData & { origuri: string };
}

/** Signs the URL of the slide once, and again after the learner has pressed the retry button. */
function useReadiness(props: SlideProps): Readiness | undefined {
  const { mySlideId, uri, type } = props.data;
  const store = usePlayerStore();
  const isFailed = useSlideState(mySlideId, (slide) => slide.isError);
  const [ready, setReady] = useState<Readiness>();
  const mustAsk = !ready || ("error" in ready && !isFailed);
  const ask = useEffectEvent(() => {
    setReady(undefined);
    // Shows in the controls that the video is loading.
    const isPlaying = store.getState().playerState[mySlideId].state === "playing";
    if (isMediaAudioVideo(type) && isPlaying) store.dispatch(playerBuffering(mySlideId, true));
    return readyNow(store, props);
  });
  const settle = useEffectEvent((answer: Readiness) => {
    if ("error" in answer) store.dispatch(playerError(mySlideId, answer.error, uri));
    setReady(answer);
    if ("error" in answer && hasOwnScreen(type)) navigateBack();
  });
  useEffect(() => {
    if (!mustAsk) return;
    let isOver = false;
    void ask().then((answer) => {
      if (!isOver) settle(answer);
    });
    return () => {
      isOver = true;
    };
  }, [mustAsk]);
  return mustAsk ? undefined : ready;
}

/**
 * Shown until the slide's URL has been signed. Videos keep their thumbnail, because a light loading screen would flash
 * between the thumbnail and the video.
 */
function Waiting({ data, dimensions }: SlideProps) {
  if (isMediaAudioVideo(data.type) && !data.isPodcastPlayer)
    return <SlidePicture data={data} dimensions={dimensions} address={data.thumbnailUrl} />;
  return (
    <PlayerContainer level="3">
      <Loading size="medium" status="primary" />
    </PlayerContainer>
  );
}

/** Signs a slide's URL before its player mounts. */
export function connectDrmSwitch<Props extends ReadySlideProps>(Player: ComponentType<Props>) {
  function ReadySlide(props: SlideProps) {
    const ready = useReadiness(props);
    if (!ready) return <Waiting {...props} />;
    // If the slide has its own screen, that screen closes, and the lesson shows the error.
    if ("error" in ready) return hasOwnScreen(props.data.type) ? null : <ErrorPanel {...props} />;
    const data = { ...props.data, origuri: props.data.uri };
    const params = { ...props.params, queryparams: ready.queryparams };
    return <Player {...(props as Props)} data={data} params={params} />;
  }
  return ReadySlide;
}
