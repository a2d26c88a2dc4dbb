import { useEffect, useRef } from "react";
import { deviceType, OS } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { appState } from "@/platform/app-state";
import { meetings } from "@/platform/meetings";
import { permissions } from "@/platform/permissions";
import type { LessonData } from "../../core";
import type { Meeting } from "./details";
import { getZmPass } from "./meetingPassword";

const settings = { language: "en-US", enableCustomizedMeetingUI: false };
/** Learners only listen, so the meeting hides functions such as sharing the screen or inviting others. */
const asListener = {
  noVideo: true,
  noAudio: true,
  noInvite: true,
  noPhoneDialIn: true,
  noPhoneDialOut: true,
  noMeetingEndMessage: true,
  noShare: true,
  noDrivingMode: true,
  noTextMeetingId: true,
  noTextPassword: true,
  noWebinarRegisterDialog: true,
  noButtonMore: false,
};

/** Meeting passwords that are longer than this are encrypted. */
const LONGEST_PLAIN_PASSWORD = 8;
export const passwordOf = ({ password }: Pick<Meeting, "password">, courseId: number, lessonId: number) =>
  password.length > LONGEST_PLAIN_PASSWORD
    ? getZmPass(password, String(courseId), String(lessonId))
    : password;

export const logMeeting = (line: string) => KvoLogger.info("lplayer: LivePlayer", "meeting", line);
export const errorAsJson = (error: unknown) =>
  JSON.stringify(error instanceof Error ? { ...error, message: error.message } : error);

export async function startMeetings({ token }: Meeting): Promise<void> {
  if (OS === deviceType.DEVICE_IOS) {
    await permissions.request("microphone");
    await permissions.request("camera");
  }
  await meetings.start({ jwtToken: token }, settings);
}

/** Joins the meeting. Resolves to the learner's id in the meeting, if this id is available. */
export async function joinMeeting(meeting: Meeting, { userName, courseId, lessonId }: LessonData) {
  await meetings.join({
    ...asListener,
    userName: userName ?? "",
    meetingNumber: meeting.number,
    password: passwordOf(meeting, courseId, lessonId),
  });
  return meetings.getParticipantId().catch(() => void logMeeting("Zoom getParticipantId is failed"));
}

/** The meeting SDK reports error 21 when learners leave the meeting themselves, which isn't a failure. */
export function isJoinFailure(error: unknown): boolean {
  const { message } = (error ?? {}) as { message?: unknown };
  return Boolean(message) && !/(?<!\d)21(?!\d)/.test(String(message));
}

/** Leaves the meeting when the app becomes active again after it was in the background, and when the lesson closes. */
export function useLeavingMeeting(onLeft: () => void): void {
  const left = useRef(onLeft);
  left.current = onLeft;
  useEffect(() => {
    const leave = () => {
      logMeeting("Zoom leave meeting");
      return meetings.leave();
    };
    const report = (error: unknown) => logMeeting(`Zoom leave meeting failed, err = ${errorAsJson(error)}`);
    const unsubscribe = appState.subscribe((phase) => {
      if (phase === "active") void leave().catch(report);
    });
    return () => {
      unsubscribe();
      void leave().then(() => left.current(), report);
    };
  }, []);
}
