/*
 * Opens a live class in the way that `wayInto` chooses from its details: in the meeting SDK, on a
 * page inside the app, or outside the app. `enter` picks the function from `ways` and lets only
 * one attempt run at a time. If the SDK can't start, `hasMeetings` becomes false and the next
 * render chooses again.
 */
import { useRef, useState } from "react";
import { openExternal } from "@/core/links";
import { I18n } from "@/i18n";
import { meetings } from "@/platform/meetings";
import { toast } from "@/ui-mobile/overlay";
import type { SlideProps } from "../../core";
import { type LiveClass, type WayIn, wayInto } from "./details";
import { livePageOf } from "./livePage";
import type { ReportError } from "./useErrorReport";
import { errorAsJson, isJoinFailure, joinMeeting, logMeeting, startMeetings } from "./useMeeting";

const tellOfTrouble = () => void toast.show(I18n.t("problem_playing_lesson_msg"));

/**
 * Returns the functions with which the learner joins the live class. The learner's attendance is recorded only after
 * joining.
 */
export function useWaysIn(props: SlideProps, liveClass: LiveClass | undefined, reportError: ReportError) {
  const { params, callbacks } = props;
  const [hasMeetings, setHasMeetings] = useState(meetings.isBuiltIn);
  const isOpened = useRef(false);
  const isJoining = useRef(false);
  const notePresence = (participantId?: string | number) =>
    callbacks.setLiveLessonAttendance?.(params.lessonId, participantId);

  // An address that doesn't open leads to a message and no attendance.
  const openOutside = async (address: string) => {
    if (await openExternal(address)) notePresence();
    else tellOfTrouble();
  };
  // If the lesson provides no function for showing the page inside the app, its URL opens outside.
  const openInside = (open: ((address: string) => void) | undefined, { roomUrl }: LiveClass) => {
    if (!open) return openOutside(roomUrl);
    open(roomUrl);
    return notePresence();
  };
  const openMeeting = async ({ meeting }: LiveClass) => {
    try {
      await startMeetings(meeting);
    } catch (error) {
      logMeeting(`Zoom initialization failed, err = ${errorAsJson(error)}`);
      // From now on a meeting with a link gets the way `link`. Without a link the way remains
      // `meeting`, which makes `isClosed` true.
      setHasMeetings(false);
      return reportError(`Failed to initialize zoom meeting, err = ${errorAsJson(error)}`);
    }
    try {
      // Attendance is recorded even if the participant id is unavailable, because `joinMeeting`
      // then still resolves.
      notePresence((await joinMeeting(meeting, params)) ?? undefined);
    } catch (error) {
      logMeeting(`Zoom join failed, err = ${errorAsJson(error)}`);
      // Learners who left by themselves see no message, and the slide gets no error.
      if (!isJoinFailure(error)) return;
      reportError(`Failed to join zoom meeting, err = ${errorAsJson(error)}`);
      tellOfTrouble();
    }
  };
  const ways: Record<WayIn, (liveClass: LiveClass) => unknown> = {
    link: ({ meeting }) => openOutside(meeting.joinUrl),
    meeting: openMeeting,
    webinar: (room) => openInside(callbacks.navigateToLiveWebinarPlayer, room),
    room: (room) => openInside(callbacks.navigateToSuperLivePlayer, room),
    page: (page) => openOutside(livePageOf(page)),
  };
  const wayIn = liveClass && wayInto(liveClass, hasMeetings);
  const enter = async (way = wayIn) => {
    if (!liveClass || !way || isJoining.current) return;
    // Set before the first `await`, so that a second tap returns at the check above. `finally`
    // clears it even if opening throws, otherwise the buttons would stay without effect.
    isJoining.current = true;
    try {
      await ways[way](liveClass);
    } finally {
      isJoining.current = false;
    }
  };
  return {
    wayIn,
    /** True if the class can't be opened on this phone. */
    isClosed: wayIn === "meeting" && !hasMeetings,
    isOpened,
    open: () => {
      isOpened.current = true;
      void enter();
    },
    openLink: () => void enter("link"),
  };
}
