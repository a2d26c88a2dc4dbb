import { deviceType, liveProviders, OS } from "@/core/constants";
import { getAppVersion, isRecord, type PlainRecord } from "@/core/utils";
import { LIVE_CLASS_PROVIDERS, ZOOM_LIVE_CLASS_JOIN_MODE } from "@/courses";

/** The meeting or webinar of a live class. For classes of another kind, `number` is empty. */
export interface Meeting {
  number: string;
  password: string;
  token: string;
  joinUrl: string;
  /** True if learners join in the meeting provider's own app. */
  isElsewhere: boolean;
  isRegistered: boolean;
  /** True if learners can also join with the link, in the provider's app. */
  mayUseLink: boolean;
  hasWatermark: boolean;
}

/** Details of a live class, fetched when its lesson is opened. */
export interface LiveClass {
  provider: number;
  startTime: unknown;
  endTime: unknown;
  isCancelled: boolean;
  cancelReason: string;
  /** A URL if `isLink` is true, otherwise the code that embeds the stream into a page. */
  embedded: string;
  isLink: boolean;
  /** URL for joining a class that takes place on the school's own website. */
  roomUrl: string;
  meeting: Meeting;
  /** The oldest app version that can open the class, or 0 for all versions. */
  leastVersion: number;
}

const recordOf = (value: unknown): PlainRecord => (isRecord(value) ? value : {});
const textOf = (value: unknown) => (value === null || value === undefined ? "" : String(value));

function readMeeting(settings: PlainRecord): Meeting {
  return {
    number: textOf(settings.meeting_id || settings.webinar_id),
    password: textOf(settings.password),
    token: textOf(settings.sdk_token),
    joinUrl: textOf(settings.join_url),
    isElsewhere: settings.join_mode === ZOOM_LIVE_CLASS_JOIN_MODE.EXTERNAL_ZOOM,
    isRegistered: Boolean(settings.is_registered),
    mayUseLink: Boolean(settings.attend_in_zoom_apps),
    hasWatermark: Boolean(settings.is_watermark_enable),
  };
}

export function readLiveClass(answer: unknown): LiveClass {
  const { live_lesson, zoom_android_sdk_version, zoom_ios_sdk_version } = recordOf(answer);
  const lesson = recordOf(live_lesson);
  const isIos = OS === deviceType.DEVICE_IOS;
  return {
    provider: Number(lesson.provider) || 0,
    startTime: lesson.start_time,
    endTime: lesson.end_time,
    isCancelled: Boolean(lesson.is_cancelled),
    cancelReason: textOf(lesson.reason),
    embedded: textOf(lesson.embedded_text),
    isLink: Boolean(lesson.is_link),
    roomUrl: textOf(recordOf(lesson.settings).join_url),
    meeting: readMeeting(recordOf(lesson.zoom_settings)),
    leastVersion: Number(isIos ? zoom_ios_sdk_version : zoom_android_sdk_version) || 0,
  };
}

export const isReady = ({ provider, startTime, endTime }: LiveClass) =>
  Boolean(provider && startTime && endTime);

/** Whether this version of the app can open the class. Versions are compared as decimal numbers. */
export const canOpen = ({ leastVersion }: LiveClass, appVersion = getAppVersion()) =>
  !(leastVersion > Number.parseFloat(appVersion));

export type WayIn = "link" | "meeting" | "webinar" | "room" | "page";

/** How learners join the class. If the app can't open meetings, learners join with the meeting's link. */
export function wayInto({ meeting, provider, roomUrl }: LiveClass, hasMeetings: boolean): WayIn {
  if (meeting.number) return meeting.isElsewhere || (!hasMeetings && meeting.joinUrl) ? "link" : "meeting";
  if (roomUrl && provider === LIVE_CLASS_PROVIDERS.LIVE_WEBINAR) return "webinar";
  if (roomUrl && provider === LIVE_CLASS_PROVIDERS.SUPER_LIVE) return "room";
  return "page";
}

export const isElsewhereByLink = ({ provider }: LiveClass) => provider === liveProviders.EXTERNAL_LIVE;
