import type { ComponentType } from "react";
import { type LiveStatus, liveStatus } from "@/core/enums";
import { I18n, type TextKey } from "@/i18n";
import { Spinner } from "@/ui-mobile/loading";
import { PlayerContainer } from "@/ui-mobile/player";
import { isOnAir, type SlideProps, useSlideState } from "../core";
import { PanelBody, PanelLine } from "../panels";

export interface LiveSlideProps extends SlideProps {
  /** True for the school's own live streams. */
  isTavoroLive?: boolean;
}

const { NOT_STARTED, STARTED, COMPLETED, TERMINATED, IDLE } = liveStatus;
const words: Partial<Record<LiveStatus, TextKey>> = {
  [NOT_STARTED]: "liveClassNotStarted",
  [COMPLETED]: "liveStatusCompleted",
  [STARTED]: "streamingNotStarted",
  [TERMINATED]: "liveSessionTerminated",
};

function OffAir({ status }: { status: LiveStatus }) {
  if (status === IDLE)
    return (
      <PlayerContainer>
        <Spinner size="medium" />
      </PlayerContainer>
    );
  const key = words[status];
  return (
    <PanelBody>
      <PanelLine category="h6">{key ? I18n.t(key) : ""}</PanelLine>
    </PanelBody>
  );
}

/**
 * Shows the player for one of the school's own live streams only while the stream is running or interrupted. At all
 * other times, a message with the state of the stream is shown.
 */
export function connectTavoroLiveStatus<Props extends LiveSlideProps>(Player: ComponentType<Props>) {
  function StreamOnAir(props: Props) {
    const status = useSlideState(props.data.mySlideId, (slide) => slide.liveStatus);
    return !props.isTavoroLive || isOnAir(status) ? <Player {...props} /> : <OffAir status={status} />;
  }
  return StreamOnAir;
}
