import { useRef, useState } from "react";
import { openExternal } from "@/core/links";
import { I18n } from "@/i18n";
import { toast } from "@/ui-mobile/overlay";
import type { SlideProps } from "../../core";
import { type LiveClass, type WayIn, wayInto } from "./details";
import { livePageOf } from "./livePage";
import type { ReportError } from "./useErrorReport";
import { errorAsJson, isJoinFailure, joinMeeting, logMeeting, startMeetings } from "./useMeeting";

const tellOfTrouble = () => void toast.show(I18n.t("problem_playing_lesson_msg" as never) as string);

/** How the learner gets into the class. Only who has got in counts as present. */
export function useWaysIn(props: SlideProps, liveClass: LiveClass | undefined, reportError: ReportError) {
  const { params, callbacks } = props;
  const [hasNoMeetings, setNoMeetings] = useState(false);
  const isOpened = useRef(false);
  const isJoining = useRef(false);
  const notePresence = (participantId?: string | number) =>
    callbacks.setLiveLessonAttendance?.(params.lessonId, participantId);

  const openOutside = async (address: string) => {
    if (await openExternal(address)) notePresence();
    else tellOfTrouble();
  };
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
      setNoMeetings(true);
      return reportError(`Failed to initialize zoom meeting, err = ${errorAsJson(error)}`);
    }
    try {
      notePresence((await joinMeeting(meeting, params)) ?? undefined);
    } catch (error) {
      logMeeting(`Zoom join failed, err = ${errorAsJson(error)}`);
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
  const enter = async (way?: WayIn) => {
    if (!liveClass || isJoining.current) return;
    isJoining.current = true;
    try {
      await ways[way ?? wayInto(liveClass)](liveClass);
    } finally {
      isJoining.current = false;
    }
  };
  return {
    hasNoMeetings,
    isOpened,
    open: () => {
      isOpened.current = true;
      void enter();
    },
    openLink: () => void enter("link"),
  };
}
