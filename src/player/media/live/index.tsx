/*
 * Connects the state of one live class to the panel that displays it. `useLiveClass` supplies the
 * details, `useWaysIn` turns them into functions for opening the class, and both hooks send
 * failures through the same `reportError`. Until the details pass `isReady`, the panel gets empty
 * times and no cancellation. When the countdown ends, the start time is remembered and the details
 * are fetched again, so that a changed schedule or link reaches the panel while the slide stays
 * open.
 */
import { useEffect, useState } from "react";
import { KvoLogger, withoutQuery } from "@/core/log";
import { addEvent, connectLazyLoader, eventType } from "../../core";
import { connectDrmSwitch, connectSlideStatus, connectThumbnail, type ReadySlideProps } from "../../gates";
import { LivePlayer as Panel } from "../../panels";
import { canOpen, isElsewhereByLink, isReady } from "./details";
import { useErrorReport } from "./useErrorReport";
import { useLiveClass } from "./useLiveClass";
import { useLeavingMeeting } from "./useMeeting";
import { useWaysIn } from "./useWaysIn";

/** State of a live class, with the buttons for joining it. */
function LivePlayer(props: ReadySlideProps) {
  const { data, params } = props;
  const { mySlideId: slide } = data;
  const reportError = useErrorReport(props);
  const { liveClass, fetched, renew, registered, register } = useLiveClass(props, reportError);
  const waysIn = useWaysIn(props, liveClass, reportError);
  /**
   * The start time for which the countdown has ended. If the class is rescheduled, its start time differs from this
   * value, and the countdown runs again.
   */
  const [reached, setReached] = useState<unknown>();
  useEffect(() => addEvent(eventType.SLIDE_VIEWED, `L${slide}`), [slide]);
  // The flag is read at the moment of leaving. The hook also leaves on slides whose class was
  // never opened, and then the lesson isn't told.
  useLeavingMeeting(() => {
    if (waysIn.isOpened.current) params.onLeaveZoomMeeting?.();
  });
  KvoLogger.info(
    "lplayer: LivePlayer",
    "render()",
    `Rendering - LivePlayer component for slide ${slide} Uri is ${withoutQuery(data.uri)}`,
  );

  // The schedule and the cancellation need complete details, so they come from `ready`. The link
  // and the registration are read from `liveClass` even before that.
  const ready = liveClass && isReady(liveClass) ? liveClass : undefined;
  const meeting = liveClass?.meeting;
  // If the main button already uses the link, the additional offer to join by link is hidden.
  const isByLink = Boolean(meeting?.isElsewhere) || waysIn.wayIn === "link";
  return (
    <Panel
      liveDetailsFetchStatus={fetched}
      liveClassRegistrationStatus={registered}
      isLessonIsReady={Boolean(ready)}
      isLiveCancelled={Boolean(ready?.isCancelled)}
      cancelReason={ready?.cancelReason}
      liveStartTime={ready?.startTime ?? ""}
      liveEndTime={ready?.endTime ?? ""}
      isExternalLive={Boolean(liveClass && isElsewhereByLink(liveClass))}
      isExternalZoomApp={meeting?.isElsewhere}
      isRegistered={meeting?.isRegistered}
      joinUrl={meeting?.joinUrl}
      isJoinedByLink={isByLink}
      showLinkToJoinViaLink={Boolean(meeting?.joinUrl && meeting.mayUseLink && !isByLink)}
      showSignInToZoomMessage={meeting?.isElsewhere && meeting.hasWatermark}
      isCurrentVersionSupportsZoomApp={Boolean(liveClass && canOpen(liveClass)) && !waysIn.isClosed}
      learnerEmail={params.email}
      isCountDownTimeOver={Boolean(ready && ready.startTime === reached)}
      onLiveScheduleTimeOver={() => {
        // Stores the start time of this render before `renew` can bring a different one.
        setReached(ready?.startTime);
        void renew();
      }}
      openLiveLesson={waysIn.open}
      onJoinWithZoom={waysIn.openLink}
      registerZoomLive={() => void register()}
    />
  );
}

export default connectLazyLoader(connectDrmSwitch(connectSlideStatus(connectThumbnail(LivePlayer))));
