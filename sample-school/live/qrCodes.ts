import { filesOf } from "../courses/addresses";
import { contentOf } from "../courses/lessonAnswer";
import { findLesson } from "../courses/lessons";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";

interface Code {
  /** What the QR code belongs to: a course, test, bundle, test series, lesson or question. */
  kind: number;
  source: number;
  lesson: number;
  /** Start position: a slide by name or number, and a time in seconds. */
  start?: { slide_name?: string; slide_no?: number; time_config?: number };
  damage?: "cut off" | "no slides";
}

const film = 1_003_001;
const mixed = 1_003_011;
/**
 * Lessons that open with the QR codes of a course, test, bundle, test series or question. For these QR codes,
 * the app doesn't use the lesson's id. It finds the lesson's files by the paths in the slides, so each slide
 * must contain a path.
 */
const night = { film: 1_010_001, sheet: 1_010_002, sound: 1_010_003, pictures: 1_010_004 };

const codes: Record<string, Code> = {
  "leaf-1": { kind: 1, source: 1010, lesson: night.film },
  "leaf-2": { kind: 2, source: 2001, lesson: night.sound },
  "leaf-3": { kind: 3, source: 4001, lesson: night.sheet },
  "leaf-4": { kind: 4, source: 3001, lesson: night.pictures },
  "leaf-5": {
    kind: 5,
    source: 1003,
    lesson: mixed,
    start: { slide_name: "Long fern.mp4", slide_no: 1, time_config: 120 },
  },
  "leaf-6": { kind: 6, source: 7001, lesson: night.pictures, start: { slide_name: "Elm.png", slide_no: 2 } },
  "leaf-neither": { kind: 5, source: 1003, lesson: mixed, start: { slide_name: "Elm.png" } },
  "abc?x=1": { kind: 5, source: 1003, lesson: film, start: { slide_no: 1, time_config: 25 } },
  "moss/1": { kind: 5, source: 1003, lesson: 1_003_002 },
  "leaf-broken": { kind: 5, source: 1003, lesson: film, damage: "cut off" },
  "leaf-empty": { kind: 5, source: 1003, lesson: film, damage: "no slides" },
};

const paid = "leaf-paid";

function show(call: Call) {
  const { school, params } = call;
  const text = params.rest;
  if (text === paid) return refuse(403, "This is paid content. Buy the course to see it.");
  const code = Object.hasOwn(codes, text) ? codes[text] : undefined;
  const found = code && findLesson(school, code.lesson);
  if (!code || !found) return refuse(404, "Nobody at this school knows this code.");
  const slides = JSON.stringify(contentOf(found.lesson));
  return json({
    qr_token: `qr-${text}`,
    user_access: true,
    src_id: code.source,
    course_id: found.product.id,
    course_is_free: found.product.price === 0,
    content_id: found.lesson.id,
    content_signed_url: filesOf(call, found.product),
    src_type: code.kind,
    slide_info: code.damage === "no slides" ? null : code.damage ? slides.slice(0, 20) : slides,
    url_info: code.start ? JSON.stringify(code.start) : null,
  });
}

export const qrRoutes = [forAll("GET", "/learner/v5/qr_codes/*", show)];
