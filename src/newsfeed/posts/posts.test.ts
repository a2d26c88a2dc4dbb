/*
 * Checks how posts are ordered and grouped by day, and how wide gallery cards are in narrow and
 * wider windows.
 */
import type { AllPostDetailedData } from "../feeds/models";
import { orderPosts, sectionPosts } from "./collection/collectionPosts";
import { getItemSizeScale } from "./gallery/PostsTabGallery";

const posts = Object.fromEntries(
  [
    { id: 1, publishedAt: "2023-03-05T12:00:00" },
    { id: 2, publishedAt: "2024-03-05T12:00:00" },
    { id: 3, publishedAt: "2024-03-05T18:00:00" },
    { id: 4, publishedAt: "2024-03-06T12:00:00", isPinnedPost: true },
  ].map((post) => [post.id, post as AllPostDetailedData]),
);
/**
 * No post has the id 99, so the expectations also show that unknown ids are skipped.
 */
const ids = [1, 2, 3, 4, 99];
const idsOf = (list: readonly { id: number }[] = []) => list.map(({ id }) => id);

test("pinned posts are left out of the sections by day", () => {
  // With `false` the pinned post 4 is kept. It comes first, and the others follow from newest to
  // oldest.
  expect(idsOf(orderPosts(ids, posts, false))).toEqual([4, 3, 2, 1]);
  // With `true` post 4 is gone, and so is its day, 6 March. Posts 3 and 2 share a day, with 18:00
  // before 12:00.
  const sections = sectionPosts(orderPosts(ids, posts, true));
  expect(sections.map(({ title, data }) => [title, idsOf(data)])).toEqual([
    ["05 Mar 2024", [3, 2]],
    ["05 Mar 2023", [1]],
  ]);
});

// The limit lies between 380 and 381: the gallery list changes from 0.75 to 0.9 there.
test.each([
  [380, "postsGalleryList", 0.75],
  [380, "postsCalendarView", 0.85],
  [381, "postsGalleryList", 0.9],
] as const)(
  "in a window with a width of %d, a card of the %s has this fraction of the width: %d",
  (width, variant, share) => {
    expect(getItemSizeScale(width, variant)).toBe(share);
  },
);
