/*
 * Announces upcoming classes and tells a client what to open when one is chosen. Start times are
 * calculated from the server's start, so the list looks the same after each restart. listAlerts
 * filters the table by course, and findAlert turns one entry into a lesson and the courses that
 * lead to it.
 */
import { setTimeout as wait } from "node:timers/promises";
import { findLesson, findProduct } from "../courses/lessons";
import { json, refuse } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import { holdOf, toAccess } from "./holds";

const minute = 60_000;
const day = 24 * 60 * minute;

interface Alert {
  id: number;
  start: (startedAt: number) => number;
  about: Record<string, string> | null;
  /** The lesson that the alert opens. It is opened in the first product of `products` that the learner can access. */
  lesson?: number;
  products: number[];
  delay?: number;
}

/** Start time of an event that is announced for today: three hours after the server's start, but before midnight. */
function laterToday(startedAt: number) {
  const end = new Date(startedAt).setHours(23, 55, 0, 0);
  // A server started at 10:00 gives 13:00, and one started at 22:00 gives 23:55. At 23:58 the
  // limit has already passed, so the outer Math.max gives 23:59, a minute after the start.
  return Math.max(startedAt + minute, Math.min(startedAt + 3 * 60 * minute, end));
}

const alerts: Alert[] = [
  {
    id: 56_001,
    // The class lasts an hour, so it is already running when the server starts and goes on for 50
    // minutes.
    start: (startedAt) => startedAt - 10 * minute,
    about: { title: "Owls Before Dawn", caption: "Field Biology", author: "Ada Brook" },
    lesson: 1_003_046,
    products: [1003],
  },
  {
    id: 56_002,
    // This entry has no lesson, so findAlert answers 404 for it.
    start: (startedAt) => startedAt + day,
    about: { title: "A Walk Without a Guide" },
    products: [],
  },
  {
    id: 56_003,
    start: laterToday,
    about: { title: "Moths, Live", caption: "Advanced Botany", author: "Ada Brook" },
    lesson: 1_010_004,
    products: [1010, 1701],
    delay: 3000,
  },
  { id: 56_004, start: (startedAt) => startedAt + 3 * day, about: null, lesson: 1_007_204, products: [1007] },
];

export function listAlerts({ school, query }: Call) {
  const course = Number(query.get("course_id"));
  // An unknown or missing course leaves this undefined, and no alert is filtered out. A product
  // that isn't a bundle has an empty list instead, which matches no alert. For 1701, with 1003 and
  // 1010 among its members, alerts 56,001 and 56,003 remain.
  const members = school.catalog.products.find(({ id }) => id === course)?.members;
  const wanted = alerts.filter(({ products }) => !members || products.some((id) => members.includes(id)));
  // A missing or zero limit becomes undefined, with which slice returns the whole list. A school
  // without products shows no alerts.
  const shown = school.catalog.products.length
    ? wanted.slice(0, Number(query.get("no_of_upcoming_events")) || undefined)
    : [];
  return json({
    upcoming_events: shown.map(({ id, start, about }) => ({
      id,
      start_time: new Date(start(school.startedAt)).toISOString(),
      end_time: new Date(start(school.startedAt) + 60 * minute).toISOString(),
      src_type: 3,
      alert_data: JSON.stringify(about && { author_image: null, ...about }),
    })),
  });
}

/** Returns the lesson that an alert opens, and the learner's access to the products that contain the lesson. */
export async function findAlert({ school, learner, params }: Call) {
  const alert = alerts.find(({ id }) => id === Number(params.id));
  const found = alert?.lesson ? findLesson(school, alert.lesson) : undefined;
  if (!alert || !found) return refuse(404, "This class has moved on.");
  // With `ref: false` the pending timer doesn't keep the process running.
  if (alert.delay) await wait(alert.delay, undefined, { ref: false });
  // The empty array drops products that this school doesn't have.
  const courses = alert.products.flatMap((id) => findProduct(school, id) ?? []);
  return json({
    courses: courses.map(({ id, seo_title, course_type, isSoldAlone }) => {
      // The learner may be absent, as visitors can ask too. Without an activation type the answer
      // contains 0.
      const access = toAccess(holdOf(school, learner?.id, id));
      return {
        id,
        seo_title,
        course_type,
        activation_type: access.activation_type ?? 0,
        enrolment_expiry: access.end_date,
        sell_individual: isSoldAlone,
      };
    }),
    lesson: { id: found.lesson.id, section_id: found.lesson.section_id },
  });
}
