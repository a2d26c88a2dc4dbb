/*
 * Creates the sample posts of the newsfeed, along with their types, tags and categories. The lists
 * in `titles` drive everything: `createPosts` derives a post's id, slug, picture, text and age
 * from its type and its position in the list. Dates are relative to the start of the school, so
 * the feed looks equally fresh on each run. Other modules compute positions back from the ids, so
 * a change of order or numbering reaches beyond this data.
 */
import { classmates } from "../catalog/classmates";

export interface Post {
  id: number;
  post_type_id: number;
  /**
   * Percent-encoded, as is `meta_title`; whoever shows it has to decode it.
   */
  title: string;
  slug: string;
  meta_title: string;
  summary: string | null;
  featured_image: string | null;
  teacher_id: number;
  like_count: number;
  comment_count: number;
  published_content: string;
  /** Votes for each option of a question. */
  votes: number[];
  pinned: boolean;
  /**
   * Stays on the server: `postAnswer` removes it, and `listPosts` uses it to choose between the
   * slider and the list.
   */
  isLive?: boolean;
  /** The publication date, or null for a draft. */
  published_at: string | null;
}

/** The ids match those in the school's template, which also contains the id 9 of a deleted type. */
export const postTypes = [
  { id: 1, type_name: "Highlights", content_type: "promo_type", icon: "Star" },
  { id: 2, type_name: "Articles", content_type: "article_type", icon: "File-text" },
  { id: 3, type_name: "Quizzes", content_type: "quiz_type", icon: "Clipboard" },
  { id: 4, type_name: "Films", content_type: "video_type", icon: "Play-circle" },
  { id: 5, type_name: "Work sheets", content_type: "pdf_type", icon: "Download" },
  { id: 6, type_name: "Courses to read", content_type: "course_embed_type", icon: "Book-open" },
  { id: 7, type_name: "Question of the day", content_type: "question_type", icon: "Questionmark-circular" },
  { id: 8, type_name: "Hall of fame", content_type: "article_type", icon: "Graduation-hat" },
  { id: 10, type_name: "In the works", content_type: "article_type", icon: "Edit" },
];
/** Post types that show courses in a special layout. By default, the sample school has no such posts. */
export const playlistTypes = [
  { id: 121, type_name: "Playlists", content_type: "course_embed_type", icon: "Play-circle" },
  { id: 124, type_name: "Podcasts", content_type: "course_embed_type", icon: "Headphones" },
];
/**
 * Bound by position, so the order of `playlistTypes` decides which name gets which id.
 */
export const [playlist, podcasts] = playlistTypes.map(({ id }) => id);
/**
 * The names follow the order of `postTypes`. A type inserted in the middle needs a name at the
 * same place here, or all later names get the wrong id.
 */
export const [promo, article, quiz, film, sheet, embedded, question, fame, drafts] = postTypes.map(
  ({ id }) => id,
);

/**
 * The position of a title determines the id, the age and, for some types, the linked product. A
 * title added at the top therefore shifts these for the rest of its list; one added at the end
 * leaves them alone.
 */
const titles: Record<number, string[]> = {
  [promo]: [
    "The summer night sky, live",
    "Two seats left in the botany lab",
    "Café hour with Ada",
    "New: Letters and Ink",
    "Bread week in the kitchen lab",
    "Bring a friend to the lake",
    "Exam season, calmly",
    "Ask the telescope",
  ],
  [article]: [
    "How moss drinks",
    "Why fog has an edge",
    "A comma is not a breath",
    "Ten minutes of paper",
    "The first frost on a spider's web",
    "What a river carries",
    "Reading a cloud from below",
    "Owls fly without a sound",
    "The salt in the bread",
    "A pencil is a very long line",
    "Lichen on the north side",
    "How to ask a better question",
    "Tides in a tea cup",
    "Seeds that wait for fire",
    "A map of last night's rain",
    "The quietest hour of the lake",
    "Why dough needs a night",
    "Shadows have colours",
    "A letter from the field station",
    "Counting birds without counting",
    "The long way round a snail",
    "Ink that fades on purpose",
    "Under the ice",
    "Words for snow, and for mud",
    "Where swifts sleep",
  ],
  [quiz]: ["Which cloud is this?", "Roots or shoots?", "Stars by name"],
  [film]: [
    "Ninety seconds by the stream",
    "The pond in ten minutes",
    "A night with a telescope",
    "Why it rises",
  ],
  [sheet]: ["A key to ten mosses", "The kitchen scale, in fractions", "A star wheel to print"],
  [embedded]: ["Field Biology, lesson by lesson", "Kitchen Chemistry, one bowl at a time"],
  [question]: Array.from({ length: 41 }, (_, index) => `Question ${41 - index}`),
  [fame]: classmates.slice(0, 4).map(({ name }) => name),
  [drafts]: ["A title will come"],
};

/**
 * Turns "Café hour with Ada" into "cafe-hour-with-ada". Any run of other characters becomes a
 * single hyphen, so "last night's rain" gives "last-night-s-rain", and hyphens at the ends are cut
 * off.
 */
const slugOf = (title: string) =>
  title
    .toLowerCase()
    .replace("é", "e")
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

/** Percent-encodes special characters, like the real server does in the texts of posts. */
const escaped = (text: string) =>
  text.replace(/[^\w ./-]/g, (character) => `%${character.charCodeAt(0).toString(16).padStart(2, "0")}`);

const hour = 3_600_000;
/**
 * The position of the classmate in the hall of fame whose post has a null picture.
 */
const withoutPhoto = 2;

/**
 * Posts in the hall of fame take their titles from the first classmates in order, so the same
 * index finds the matching portrait.
 */
function pictureOf(type: number, title: string, index: number) {
  if (type !== fame) return `{{CDN_BASE_URL}}/${type === promo ? "banners" : "covers"}/${slugOf(title)}.svg`;
  return index === withoutPhoto ? null : `{{CDN_BASE_URL}}/people/${classmates[index].id}.png`;
}

const paragraphs = [
  "It begins with looking: take ten quiet minutes, a pencil, and nothing else.",
  "Then write down what you did not expect. That is where the question hides.",
  "Bring it to the next class, or ask it below. Somebody else wonders too.",
];

const articleText = (title: string) =>
  `<h3>${title}</h3>${paragraphs.map((words) => `<p>${words}</p>`).join("")}
<ul><li>Warm: \\(t > 18\\)</li><li>Cool: \\(t \\le 18\\)</li></ul>
<table><tr><th>Hour</th><th>What to see</th></tr><tr><td>6</td><td>Dew</td></tr><tr><td>12</td><td>Shade</td></tr></table>`;

/**
 * The content of a work sheet is JSON and stays unescaped, because escaping would encode its
 * quotes and the braces of the `{{CDN_BASE_URL}}` placeholder. The text stored here for a question
 * never reaches the app, since `postAnswer` puts the votes in its place.
 */
function contentOf(type: number, title: string): string {
  if (type === sheet)
    return JSON.stringify({ pdfUrl: `{{CDN_BASE_URL}}/certificates/${slugOf(title)}.pdf?v=2` });
  return escaped(
    type === article ? articleText(title) : `<p>${title}, in more words than fit on a card.</p>`,
  );
}

/**
 * Hours between two consecutive posts, by post type. The questions from `busyDay.first` to `busyDay.last` were
 * published on the same day.
 */
const pace: Record<number, number> = { [article]: 19, [question]: 48, [quiz]: 26, [film]: 31 };
const busyDay = { first: 10, last: 16 };

/**
 * Returns how many hours before the start a post was published; a negative number lies in the
 * future. Within a type the result must grow with the index, or the lists would no longer begin
 * with the newest post.
 */
function ageOf(type: number, index: number): number {
  // The first article will be published in the future.
  if (type === article && index === 0) return -20;
  // Adding the type staggers the newest posts of different types. The second film (type 4, index
  // 1) is 3 + 4 + 31 = 38 hours old; types without a pace of their own use 37 hours.
  if (type !== question) return 3 + type + index * (pace[type] ?? 37);
  if (index < busyDay.first) return 4 + index * pace[question];
  // Indexes 10 to 16 all give 10, and the count goes on from there without a gap: 17 gives 11, and
  // 40 gives 34.
  const days = Math.max(busyDay.first, index - busyDay.last + busyDay.first);
  // On the busy day each question is a hundredth of an hour, or 36 seconds, older than the one
  // before, which keeps their order definite. Index 10 is 484 hours old, index 16 is 484.06, and
  // index 17 is 532.
  return 4 + days * pace[question] + (index <= busyDay.last ? (index - busyDay.first) / 100 : 0);
}

/** Within each type, the newest post comes first. */
export const createPosts = (startedAt: number): Post[] =>
  Object.entries(titles).flatMap(([key, list]) => {
    // Object keys are strings, but the comparisons with the type constants are strict and need a
    // number.
    const type = Number(key);
    // The ids leave room for a hundred titles per type: the film at index 2 gets 9402. Each
    // question gets its own `votes` array, because voting changes it in place.
    return list.map((title, index) => ({
      id: 9_000 + type * 100 + index,
      post_type_id: type,
      title: escaped(title),
      slug: slugOf(title),
      meta_title: escaped(title),
      summary: index % 2 ? null : "From the school's notice board",
      featured_image: pictureOf(type, title, index),
      teacher_id: 1 + (index % 5),
      like_count: (index * 7) % 12,
      comment_count: index % 3,
      published_content: contentOf(type, title),
      votes: type === question ? [3, 1, 0, 0] : [],
      pinned: type === article && index === 3,
      published_at: type === drafts ? null : new Date(startedAt - ageOf(type, index) * hour).toISOString(),
    }));
  });

export const postTags = [
  { id: 1, title: "Outdoors" },
  { id: 2, title: "Kitchen" },
  { id: 3, title: "Exams" },
  { id: 4, title: "For parents" },
];

/**
 * `posts` holds post types rather than ids of posts, so a category covers all posts of its types:
 * "Field notes" means all articles.
 */
export const postCategories = [
  { id: 91, category_name: "Field notes", slug: "field-notes", posts: [2] },
  { id: 92, category_name: "Behind the scenes", slug: "behind-the-scenes", posts: [1] },
  { id: 93, category_name: "Learners' stories", slug: "learners-stories", posts: [8] },
];
