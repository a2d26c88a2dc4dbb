/*
 * Keeps learners' notes, bookmarks, favourites and bookmarked posts in one in-memory list and
 * answers the requests that read and change it. createNotebooks builds the list and the next free
 * id from the start time, and the handlers reach both as school.notebooks. New entries go to the
 * front, and nothing sorts the list, so its order is the order of the answers. Changing and
 * removing look the entry up with findOwn first.
 */
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";
import type { School } from "../school";

/** A learner's note, bookmark or favourite, with all fields that the app has sent. */
interface Entry {
  id: number;
  user_id: number;
  created_at: string;
  course_id?: number;
  lesson_id?: number;
  quiz_id?: number;
  product_type?: number;
  [member: string]: unknown;
}

const hour = 3_600_000;

/**
 * The course and the section are derived from the lesson's id: 1_003_001 gives course 1003 and
 * section 10031.
 */
const bookmark = (id: number, lesson: number, link: string, tag: string, createdAt: number): Entry => ({
  id,
  user_id: 101,
  course_id: Math.floor(lesson / 1000),
  section_id: Math.floor(lesson / 1000) * 10 + 1,
  lesson_id: lesson,
  note_type: 1,
  product_type: 0,
  content_type: 1,
  link,
  tag,
  notes: null,
  created_at: new Date(createdAt).toISOString(),
});

/** Creates `count` bookmarks in a video, at positions three seconds apart. */
const marked = (id: number, lesson: number, file: string, tag: string, count: number, startedAt: number) =>
  Array.from({ length: count }, (_, index) =>
    bookmark(id + index, lesson, `0:${index * 3}:${file}`, tag, startedAt - (50 + index) * hour),
  );

/** A product that the learner has marked as a favourite. */
const favourite = (id: number, course_id: number, createdAt: number): Entry => ({
  id,
  user_id: 101,
  course_id,
  product_type: 4,
  created_at: new Date(createdAt).toISOString(),
});

/**
 * The predefined ids run up to 53_091, so next must start above that. Before you lengthen a marked
 * group, check the ids after it: the nine from 53_060 end at 53_068, and the next group begins at
 * 53_070.
 */
export const createNotebooks = (startedAt: number) => ({
  entries: [
    {
      ...bookmark(53_003, 1_003_001, "0:25:Ninety seconds.mp4", "The First Ninety Seconds", startedAt - hour),
      note_type: 0,
      notes: "The wagtail comes back to the same stone.",
    },
    bookmark(53_002, 1_003_001, "0:45:Ninety seconds.mp4", "The First Ninety Seconds", startedAt - 5 * hour),
    bookmark(53_001, 1_003_001, "0:20:Ninety seconds.mp4", "The First Ninety Seconds", startedAt - 9 * hour),
    favourite(53_050, 1005, startedAt - 40 * hour),
    ...Array.from({ length: 12 }, (_, index) => ({
      id: 53_040 - index,
      user_id: 101,
      post_id: 8112 - index,
      product_type: 3,
      created_at: new Date(startedAt - (2 + index) * hour).toISOString(),
    })),
    ...marked(53_060, 1_003_004, "Long pond.mp4", "Ten Minutes by the Pond", 9, startedAt),
    ...marked(53_070, 1_007_001, "Rises.mp4", "Why It Rises", 1, startedAt),
    ...marked(53_071, 1_007_002, "Ratios.pdf", "Ratios", 10, startedAt),
    ...marked(53_081, 1_007_003, "Sounds of a crust.mp3", "The Crust", 11, startedAt),
  ] as Entry[],
  next: 53_100,
});

const pageSize = 10;

/**
 * The API's codes for bookmarked posts of the newsfeed and of communities. A newsfeed post and a community post never
 * have the same id, so the id alone identifies a post.
 */
const keptPost = 2;
const keptCommunityPost = 3;
const isOfCommunity = ({ communityPosts }: School, postId: unknown) =>
  communityPosts.list.some(({ id }) => id === postId);

/**
 * Searches the community posts first, then the newsfeed. A community post is copied with its
 * community's id replaced by an object with the slug, so the stored post stays unchanged.
 */
function postOf(school: School, { post_id }: Entry) {
  const post = school.communityPosts.list.find(({ id }) => id === post_id);
  if (!post) return school.posts.find(({ id }) => id === post_id);
  const { slug } = school.communities.find(({ id }) => id === post.community) ?? {};
  return { ...post, community: { slug } };
}

function list({ school, learner, query }: LearnerCall) {
  // A filter that is missing or empty matches everything. The text "0" isn't empty, so
  // product_type=0 does filter, and it finds the bookmarks.
  const asked = (name: string, value: unknown) => !query.get(name) || Number(query.get(name)) === value;
  const found = school.notebooks.entries.filter(
    (entry) =>
      entry.user_id === learner.id &&
      asked("lesson_id", entry.lesson_id) &&
      asked("course_id", entry.course_id) &&
      asked("quiz_id", entry.quiz_id) &&
      asked("product_type", entry.product_type),
  );
  // The entries of a lesson are returned without pagination.
  const page = Number(query.get("page")) || 1;
  // Page 2 shows positions 10 to 19. A missing page, 0 or a text that isn't a number counts as
  // page 1.
  const shown = query.get("lesson_id") ? found : found.slice((page - 1) * pageSize, page * pageSize);
  const records = shown.map((entry) => (entry.post_id ? { ...entry, post: postOf(school, entry) } : entry));
  return json({
    records,
    summary: {
      page_number: page,
      total_matched_pages: Math.max(1, Math.ceil(found.length / pageSize)),
      total_matched_records: found.length,
    },
  });
}

function add({ school, learner, body, now }: LearnerCall) {
  const post = body.notebook as { post_id?: number } | undefined;
  // The order matters: id, user_id and created_at come after the spread, so they replace any
  // values that the app sends for them. A body with a notebook member describes a post, whose
  // product_type is set here. Otherwise the body itself is the entry.
  const entry: Entry = {
    ...(post
      ? { ...post, product_type: isOfCommunity(school, post.post_id) ? keptCommunityPost : keptPost }
      : body),
    id: school.notebooks.next++,
    user_id: learner.id,
    created_at: new Date(now).toISOString(),
  };
  school.notebooks.entries.unshift(entry);
  // Posts and favourites (product_type 4) are returned inside an object with a message, other
  // entries bare.
  return json(post || entry.product_type === 4 ? { notebook: entry, message: "Added" } : entry);
}

/**
 * Because user_id is compared too, another learner's entry looks missing, and both callers answer
 * 404.
 */
const findOwn = ({ school, learner, params }: LearnerCall) =>
  school.notebooks.entries.find(({ id, user_id }) => id === Number(params.id) && user_id === learner.id);

function change(call: LearnerCall) {
  const entry = findOwn(call);
  if (!entry) return refuse(404, "There is no such note.");
  // Changes the stored object itself, so later lists show the new values. Both fields are assigned
  // each time: a body without a tag leaves the entry's tag undefined.
  return json(Object.assign(entry, { notes: call.body.notes, tag: call.body.tag }));
}

function remove(call: LearnerCall) {
  const entry = findOwn(call);
  if (!entry) return refuse(404, "There is no such note.");
  const { entries } = call.school.notebooks;
  // findOwn returns the object from the array, not a copy, so indexOf finds it.
  entries.splice(entries.indexOf(entry), 1);
  return json(entry);
}

export const notebookRoutes = [
  forLearners("GET", "/learner/v9/notebooks", list),
  forLearners("POST", "/learner/v9/notebooks", add),
  forLearners("PATCH", "/learner/v9/notebooks/:id", change),
  forLearners("DELETE", "/learner/v9/notebooks/:id", remove),
];
