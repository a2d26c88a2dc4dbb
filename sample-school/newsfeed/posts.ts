import { classmates } from "../catalog/classmates";

export interface Post {
  id: number;
  post_type_id: number;
  title: string;
  slug: string;
  meta_title: string;
  summary: string | null;
  featured_image: string | null;
  teacher_id: number;
  like_count: number;
  comment_count: number;
  published_content: string;
  pinned: boolean;
  /** Null for a draft. */
  published_at: string | null;
}

/** By the numbers that the school's template uses. 9 is named there and was given up. */
export const postTypes = [
  { id: 1, type_name: "Highlights", content_type: "promo_type", icon: "Star" },
  { id: 2, type_name: "Articles", content_type: "article_type", icon: "File-text" },
  { id: 3, type_name: "Quizzes", content_type: "quiz_type", icon: "Clipboard" },
  { id: 8, type_name: "Hall of fame", content_type: "article_type", icon: "Graduation-hat" },
  { id: 10, type_name: "In the works", content_type: "article_type", icon: "Edit" },
];
const [promo, article, quiz, fame, drafts] = postTypes.map(({ id }) => id);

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
  [article]: ["How moss drinks", "Why fog has an edge", "A comma is not a breath", "Ten minutes of paper"],
  [quiz]: ["Which cloud is this?", "Roots or shoots?"],
  [fame]: classmates.slice(0, 4).map(({ name }) => name),
  [drafts]: ["A title will come"],
};

const slugOf = (title: string) =>
  title
    .toLowerCase()
    .replace("é", "e")
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

/** The platform keeps texts with each special character by its number. */
const escaped = (text: string) =>
  text.replace(/[^\w ./-]/g, (character) => `%${character.charCodeAt(0).toString(16).padStart(2, "0")}`);

const hour = 3_600_000;
const withoutPhoto = 2;

function pictureOf(type: number, title: string, index: number) {
  if (type !== fame) return `{{CDN_BASE_URL}}/covers/${slugOf(title)}.svg`;
  return index === withoutPhoto ? null : `{{CDN_BASE_URL}}/people/${classmates[index].id}.png`;
}

/** The newest comes first in each kind. */
export const createPosts = (startedAt: number): Post[] =>
  Object.entries(titles)
    .flatMap(([type, list]) => list.map((title, index) => ({ type: Number(type), title, index })))
    .map(({ type, title, index }, position) => ({
      id: 9001 + position,
      post_type_id: type,
      title: escaped(title),
      slug: slugOf(title),
      meta_title: escaped(title),
      summary: index % 2 ? null : "From the school's notice board",
      featured_image: pictureOf(type, title, index),
      teacher_id: 1 + (index % 5),
      like_count: (index * 7) % 12,
      comment_count: index % 3,
      published_content: escaped(`<p>${title}, in more words than fit on a card.</p>`),
      pinned: false,
      published_at: type === drafts ? null : new Date(startedAt - (position + 1) * 5 * hour).toISOString(),
    }));

export const postTags = [
  { id: 1, title: "Outdoors" },
  { id: 2, title: "Kitchen" },
  { id: 3, title: "Exams" },
  { id: 4, title: "For parents" },
];

export const postCategories = [
  { id: 91, category_name: "Field notes", slug: "field-notes", posts: [2] },
  { id: 92, category_name: "Behind the scenes", slug: "behind-the-scenes", posts: [1] },
  { id: 93, category_name: "Learners' stories", slug: "learners-stories", posts: [8] },
];
