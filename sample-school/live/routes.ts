import { createCipheriv } from "node:crypto";
import { findLesson } from "../courses/lessons";
import { json, page, type Reply, refuse } from "../kernel/reply";
import { type Call, forLearners, type LearnerCall, open } from "../kernel/routes";
import { escapeHtml, layout } from "../pages/layout";
import { describeClass } from "./classes";

export const createLive = () => ({
  /** Learners who have registered for a meeting, as "learnerId/lessonId". */
  entries: new Set<string>(),
  present: [] as { id: number; lesson_id: number; live_lesson_id: number; user_id: number }[],
});

function encipher(password: string, lessonId: number, { settings }: Call): string {
  const course = String(Math.floor(lessonId / 1000)).padStart(10, "0");
  const key = settings.MEETING_KEY_PIECE + String(lessonId).padStart(10, "0");
  const cipher = createCipheriv("aes-128-cbc", key, settings.MEETING_VECTOR_PIECE + course);
  return cipher.update(password, "utf8", "base64") + cipher.final("base64");
}

const liveLesson = ({ school }: Call, id: number) => findLesson(school, id)?.lesson.live;

const meetingLink = (id: number) => `{{WEB_URL}}/meetings/${id}`;

function describe(call: LearnerCall): Reply {
  const id = Number(call.query.get("lesson_id"));
  const live = liveLesson(call, id);
  if (!live) return refuse(404, "There is no such live class.");
  const isMeeting = live.by === "meeting" || live.by === "webinar";
  const zoom_settings = {
    [live.by === "webinar" ? "webinar_id" : "meeting_id"]: 91_000_000 + id,
    password: encipher("Flour & Water", id, call),
    sdk_token: `meeting-${id}`,
    join_url: live.hasNoLink ? null : meetingLink(id),
    join_mode: live.isElsewhere ? 1 : 0,
    is_registered: call.school.live.entries.has(`${call.learner.id}/${id}`),
    attend_in_zoom_apps: !live.isElsewhere,
    is_watermark_enable: Boolean(live.isWatermarked),
  };
  const room = `{{WEB_URL}}/live/${Math.floor(id / 1000)}/${id}?seat=${call.learner.id}`;
  return json({
    live_lesson: {
      ...describeClass(live, call.school.startedAt),
      settings: { join_url: isMeeting || live.by === "link" ? null : room },
      zoom_settings: isMeeting ? zoom_settings : null,
    },
    zoom_android_sdk_version: live.leastVersion ?? 0,
    zoom_ios_sdk_version: live.leastVersion ?? 0,
  });
}

function enter(call: LearnerCall): Reply {
  const id = Number(call.body.lesson_id);
  if (!liveLesson(call, id)) return refuse(404, "There is no such live class.");
  call.school.live.entries.add(`${call.learner.id}/${id}`);
  return json({ join_url: `${meetingLink(id)}?entry=${call.learner.id}` });
}

function attend({ school, learner, body }: LearnerCall): Reply {
  const { present } = school.live;
  const lesson_id = Number(body.lesson_id);
  const note = { id: present.length + 1, lesson_id, live_lesson_id: lesson_id, user_id: learner.id };
  present.push(note);
  const mine = present.filter((one) => one.user_id === learner.id && one.lesson_id === lesson_id);
  return json({ live_attendance: note, live_attendance_count: mine.length });
}

/** Shows the HTML that embeds a live stream, like the page on the real server. */
function embedding({ query }: Call): Reply {
  const code = Buffer.from(query.get("live_code")?.replaceAll(" ", "+") ?? "", "base64").toString("latin1");
  return page(layout("Live now", code));
}

const room =
  (title: string) =>
  ({ query, params }: Call): Reply => {
    const known = [...query].filter(([name]) => name !== "authToken");
    const facts = known.map(([name, value]) => `<dt>${escapeHtml(name)}</dt><dd>${escapeHtml(value)}</dd>`);
    const about = `<p class="soft">Lesson ${escapeHtml(params.lesson)} is on the air.</p>`;
    return page(layout(title, `${about}<dl class="sheet">${facts.join("")}</dl>`));
  };

/** All studio streams redirect to the same demo video. */
const studio = ({ settings }: Call): Reply => ({
  status: 302,
  type: "text/plain",
  body: "",
  headers: { Location: `${settings.CDNV6_BASE_URL}/stream/stream.mpd` },
});

export const liveRoutes = [
  forLearners("GET", "/learner/v9/live_lessons.html", describe),
  forLearners("POST", "/learner/v9/live_lessons/register", enter),
  forLearners("POST", "/learner/v9/live_class_attendance", attend),
  open("site", "GET", "/learn/live-webinar/:course/:lesson", room("The webinar")),
  open("site", "GET", "/learner/super-live/lesson/:lesson", room("The classroom")),
  open("site", "GET", "/meetings/:lesson", room("The meeting")),
  open("media", "GET", "/livePlayer/livePlayer_v5", embedding),
  open("media", "GET", "/tavorolive/:school/:course/:lesson/tavorolivestream.mpd", studio),
];
