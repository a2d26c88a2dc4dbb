import type { Draft } from "../courses/slides";

/** The API's codes for providers of live classes. */
export const provider = { link: 4, meeting: 7, webinar: 10, ownWebinar: 11, ownRoom: 12 } as const;

const minute = 60_000;
/** Start and end of a class, in minutes from the server's start. */
const times = {
  running: [-10, 50],
  soon: [2, 62],
  tomorrow: [24 * 60, 25 * 60],
  over: [-180, -120],
} as const;

export interface LiveClass {
  by: keyof typeof provider;
  time: keyof typeof times;
  cancelled?: string;
  /** True if the class is opened by a URL, false if it is embedded as HTML. */
  isLink?: boolean;
  /** Learners join in the provider's own app. */
  isElsewhere?: boolean;
  isWatermarked?: boolean;
  /** The meeting has no link, so it can only be opened in an app that contains the provider's SDK. */
  hasNoLink?: boolean;
  leastVersion?: number;
  /**
   * Status of a stream from the school's own studio, as stored in the class's chat room. Without this status there is
   * no chat room, and the stream hasn't started.
   */
  room?: string;
  isChatDisabled?: boolean;
}

export const live = (title: string, kind: LiveClass): Draft => ({
  title,
  lesson_type: 7,
  slides: [],
  duration: 3600,
  live: kind,
});

/** A stream from the school's own studio. Its status is stored in the lesson's chat room. */
const ownStream = (title: string, time: LiveClass["time"], room?: string): Draft => ({
  ...live(title, { by: "meeting", time, room }),
  lesson_type: 10,
});

export const liveClasses: Draft[] = [
  live("Sourdough, Live", { by: "meeting", time: "running" }),
  live("Questions About Yeast", { by: "meeting", time: "running", isElsewhere: true, isWatermarked: true }),
  live("Salt: A Talk", { by: "webinar", time: "soon" }),
  live("Baking in the Open", { by: "link", time: "running", isLink: true }),
  live("Through the Oven Window", { by: "link", time: "running" }),
  live("The Big Table", { by: "ownWebinar", time: "running" }),
  live("The Small Kitchen", { by: "ownRoom", time: "running" }),
  live("Last Week's Crumbs", { by: "meeting", time: "over" }),
  live("Burnt", { by: "meeting", time: "running", cancelled: "The oven is being repaired." }),
  live("For Newer Apps", { by: "meeting", time: "running", leastVersion: 99 }),
  live("Tomorrow's Loaf", { by: "ownRoom", time: "tomorrow" }),
  ownStream("From the Studio", "running"),
  ownStream("The Studio at Night", "tomorrow"),
  ownStream("Dough, Resting", "running", "Idle"),
  ownStream("Oven, Still Cold", "soon", "NotStarted"),
  ownStream("Hands Washed", "running", "Started"),
  ownStream("Kneading", "running", "Streaming"),
  ownStream("Where Is the Salt?", "running", "Interrupted"),
  ownStream("Bread on the Table", "over", "Completed"),
  ownStream("Smoke in the Kitchen", "running", "Terminated"),
  {
    ...ownStream("Baking in Silence", "running", "Streaming"),
    live: { by: "meeting", time: "running", room: "Streaming", isChatDisabled: true },
  },
  live("Bakers Only", { by: "meeting", time: "tomorrow", hasNoLink: true }),
];

const timeOf = (startedAt: number, minutes: number) => new Date(startedAt + minutes * minute).toISOString();

/** Fields that both a lesson and its live class contain. */
export const describeClass = ({ by, time, cancelled, isLink }: LiveClass, startedAt: number) => ({
  provider: provider[by],
  start_time: timeOf(startedAt, times[time][0]),
  end_time: timeOf(startedAt, times[time][1]),
  is_cancelled: Boolean(cancelled),
  reason: cancelled ?? null,
  is_link: Boolean(isLink),
  embedded_text: isLink ? "{{WEB_URL}}/learn/pages/about" : "<p>The oven, seen from outside – ढाई घंटे</p>",
});

/** The date as "20260301". */
function dayOf(moment: number) {
  const date = new Date(moment);
  const digits = (value: number) => String(value).padStart(2, "0");
  return `${date.getFullYear()}${digits(date.getMonth() + 1)}${digits(date.getDate())}`;
}

const firstLesson = 1_007_204;

/** Chat rooms by path, with the status of the stream and of the chat. */
export const roomsOf = (startedAt: number) =>
  liveClasses.flatMap(({ live: known }, index) => {
    if (!known?.room) return [];
    const day = dayOf(startedAt + times[known.time][1] * minute);
    const liveChatStatus = known.isChatDisabled ? "disabled" : "enabled";
    const room = { liveClassStatus: known.room, liveChatStatus };
    return [[`${day}/7_${firstLesson + index}`, room] as const];
  });
