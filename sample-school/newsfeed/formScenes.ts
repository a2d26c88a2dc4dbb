/*
 * Test scenarios that change how the newsfeed is laid out or which posts it holds. Each has a
 * `set` function that changes a school in place: the layout scenarios go through `template`, the
 * others edit `school.posts` directly. Post types are the keys of the layout settings, which is
 * why the constants from `posts` appear as computed keys.
 */
import { template } from "../config/scenes";
import type { Scene } from "../kernel/scenes";
import { article, film, promo, question, sheet } from "./posts";

type Screens = Record<string, { header?: object; content?: object[]; config?: object }>;

/** Changes the template's layout settings for posts. The keys of `screens` are post types. */
const forms = (screens: Screens) =>
  template(({ screen }) => void Object.assign(screen.posts, screens as never));

const recent = { order: ["post_types-1"], list: { recentlyAdded: { numberOfRecentlyAdded: 3 } } };

export const newsfeedFormScenes: Scene[] = [
  {
    name: "feed-sections",
    shows: "articles by day below pinned and new ones, films as a plain list, work sheets side by side",
    set: forms({
      [article]: { header: recent, content: [{ organism: "section_list" }] },
      [film]: { content: [{ organism: "vertical_List" }] },
      [sheet]: { content: [{ organism: "galleryCollection" }] },
    }),
  },
  {
    name: "calendar-details",
    shows: "the question of each day whole, one day after the other",
    set: forms({
      [question]: { content: [{ organism: "calendarCollection", calendarCollectionView: "detailsView" }] },
    }),
  },
  {
    name: "multi-list",
    shows: "the newest articles in a row above all of them",
    set: template(({ template: variants, screen }) => {
      variants.posts = { variant: "multiList" };
      const row = { title: "recentlyAdded", showViewAll: true };
      Object.assign(screen.posts, {
        [article]: {
          config: { numColumns: 4 },
          content: [
            { organism: "hCollection", entity: `recentlyAdded:${article}`, config: row },
            { organism: "list", entity: `all:${article}` },
          ],
        },
      });
    }),
  },
  {
    name: "empty-feed",
    shows: "a newsfeed in which nobody has written yet",
    // Empties the array in place, so code that already holds a reference to it sees the change
    // too.
    set: (school) => void school.posts.splice(0),
  },
  {
    name: "promos-first",
    shows: "a first page of posts that the newsfeed doesn't list",
    set: (school) => {
      const [one] = school.posts.filter(({ post_type_id }) => post_type_id === promo);
      // One day after the start, which is later than the first article's date, 20 hours after the
      // start. With the newest first, the twenty copies fill the whole first page of an unfiltered
      // list.
      const now = new Date(school.startedAt + 86_400_000).toISOString();
      school.posts.push(
        ...Array.from({ length: 20 }, (_, index) => ({ ...one, id: 9_500 + index, published_at: now })),
      );
    },
  },
  {
    name: "only-live",
    shows: "films that are all live now",
    // A request for films alone then gets an empty `all_posts`, and the films arrive in
    // `slider_posts` on page 1.
    set: (school) => {
      for (const post of school.posts) if (post.post_type_id === film) post.isLive = true;
    },
  },
];
