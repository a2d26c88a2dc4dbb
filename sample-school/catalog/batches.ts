/*
 * Answers questions about a learning group: progress, schedule, members, ranking and streaks.
 * ofBatch first checks that the group exists and then calls the function that builds the answer.
 * Events and classmates are the same for each group, and progress is a fixed number of attended
 * classes set against the clock.
 */
import { json, refuse } from "../kernel/reply";
import { type Call, forLearners, type LearnerCall, open } from "../kernel/routes";
import { eventsOf } from "./batchEvents";
import { classmates } from "./classmates";
import { productKind } from "./data";

const day = 24 * 3_600_000;

/** The number of classes that the main demo learner has attended: all past classes except for the last two. */
const attended = 6;

/**
 * Finds a group by title or by id. The query comes before the body, and a missing id becomes NaN,
 * which equals no product's id.
 */
const findBatch = ({ school, query, body }: Call) => {
  const title = query.get("seo_title") ?? body.seo_title;
  const id = Number(query.get("batch_id") ?? body.batch_id);
  return school.catalog.products.find(
    (one) => one.course_type === productKind.batch && (one.seo_title === title || one.id === id),
  );
};

/**
 * Turns a function that builds an answer into a route handler, so that the function itself needn't
 * deal with an unknown group.
 */
const ofBatch = (answer: (call: Call) => object) => (call: Call) =>
  findBatch(call) ? json(answer(call)) : refuse(404, "There is no such group.");

function dashboard(call: Call) {
  const all = eventsOf(call);
  const over = all.filter(({ ends_at }) => Date.parse(ends_at) < call.now);
  // Cutting at over.length works only because eventsOf returns the classes in order of time. A
  // class that is still running counts as coming, since its end decides.
  const coming = all.slice(over.length);
  // Right after the server's start, 8 of the 11 classes are over. Six count as attended, so two
  // are missed and the percentage is 6 / 11, rounded to 55. The classes in 1 and 3 days fall
  // within the coming week, the one in 9 days doesn't.
  return {
    live_class_attended: attended,
    total_live_lessons: over.length,
    lessons_completed: attended,
    total_lessons: all.length,
    completion_percentage: Math.round((attended / all.length) * 100),
    updated_events: 0,
    latest_count: 0,
    last_sync_time: new Date(call.school.startedAt).toISOString(),
    upcoming_week_events: coming.filter(({ occurs_at }) => Date.parse(occurs_at) < call.now + 7 * day).length,
    weekly_events: coming,
    missed_lessons: over.slice(attended),
    completed_lesson_ids: over.slice(0, attended).map(({ magnet_id }) => magnet_id),
    lesson_status: [],
  };
}

/**
 * Pages count from 1, and a missing or zero value falls back to page 1 or size 10. Page 2 of the
 * 19 classmates is slice(10, 20), which holds the last 9.
 */
function pageOf<Item>({ query }: Call, items: Item[]) {
  const page = Number(query.get("page")) || 1;
  const size = Number(query.get("per_page")) || 10;
  const summary = {
    page_number: page,
    per_page: size,
    total_matched_records: items.length,
    total_matched_pages: Math.ceil(items.length / size),
  };
  return { items: items.slice((page - 1) * size, page * size), summary };
}

function schedule(call: Call) {
  const { items, summary } = pageOf(call, eventsOf(call));
  // The completed ids cover the whole schedule, not just the page that is sent.
  const { completed_lesson_ids } = dashboard(call);
  return { events: items, summary, completed_event_magnets: completed_lesson_ids, lesson_status: [] };
}

function members(call: Call) {
  const { items, summary } = pageOf(call, classmates);
  const created_at = new Date(call.school.startedAt - 30 * day).toISOString();
  return { users: items.map(({ name }) => ({ name, created_at, profile_photo_file_name: null })), summary };
}

/** The main demo learner has rank 14 of 20. */
function leaderboard({ school }: Call) {
  // Relies on the main demo learner being the first account in the list.
  const maya = school.accounts.list[0];
  // toSpliced returns a copy; changing the shared list would add her again at each request. Index
  // 13 gives rank 14 and 2000 - 13 * 90 = 830 points, the same score that `achievements` reports.
  const all = classmates.toSpliced(13, 0, maya).map(({ id, name }, index) => ({
    user_id: id,
    name,
    user_rank: index + 1,
    xp_score: 2000 - index * 90,
    email: null,
    profile_photo_file_name: null,
  }));
  // Sent separately because rank 14 is outside the ten places that are listed.
  const own = all.find(({ user_id }) => user_id === maya.id);
  return {
    overall_leaderboard: all.slice(0, 10),
    weekly_leaderboard: all.slice(0, 10),
    user_overall_rank: own,
    user_weekly_rank: own,
  };
}

const achievements = ({ school }: Call) => ({
  daily_streaks: [1, 2, 3].map((days) => new Date(school.startedAt - days * day).toISOString().slice(0, 10)),
  weekly_streak: 3,
  current_streak: 3,
  longest_streak: 7,
  xp_score: 830,
});

/**
 * Returns the time that the client sent and stores nothing.
 */
const noteSync = ({ body }: LearnerCall) => json({ last_access_time: body.last_access_time ?? null });

export const batchRoutes = [
  forLearners("GET", "/learner/v1/batch/dashboard", ofBatch(dashboard)),
  open("api", "GET", "/visitor/v1/batch/dashboard", ofBatch(dashboard)),
  forLearners("GET", "/learner/v1/batch/schedule", ofBatch(schedule)),
  open("api", "GET", "/visitor/v1/batch/schedule", ofBatch(schedule)),
  forLearners("GET", "/learner/v1/batch/leaderboard", ofBatch(leaderboard)),
  forLearners("GET", "/learner/v1/batch/:id/members", ofBatch(members)),
  forLearners("PATCH", "/learner/v1/batch/achievements", ofBatch(achievements)),
  forLearners("PATCH", "/learner/v1/batch/update_event_sync_time", noteSync),
];
