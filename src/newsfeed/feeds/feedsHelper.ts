/*
 * Sorts posts by date and splits them into sections with a heading per day. Days are compared as
 * formatted strings, so the time of day plays no part. The grouping makes a single pass and looks
 * back one section, so it relies on sorted input; the ordering helpers sort first and then group
 * by the same date field.
 */
import { formatDate, timeAtSchool, toDate } from "@/core/utils";
import type { AllPostDetailedData } from "./models";

type PostsById = Record<number, AllPostDetailedData>;
type DateField = "publishedAt" | "createdAt";

/** Posts of one calendar day. */
export interface DateSection {
  title: string;
  data: AllPostDetailedData[];
  date?: string;
}

const dayOf = (time: string | number | Date) => formatDate(time, "YYYY-MM-DD");

/**
 * Moves by calendar days rather than by 24 hours, so a clock change doesn't shift the result.
 * `setDate` also crosses months: day 1 with -1 gives the last day of the month before.
 */
function daysFrom(now: number, days: number): string {
  const day = new Date(now);
  day.setDate(day.getDate() + days);
  return dayOf(day);
}

const namedDays = [
  [0, "Today"],
  [-1, "Yesterday"],
  [1, "Tomorrow"],
] as const;

/**
 * Heading for a day: "Today", "Yesterday", "Tomorrow" or a date. With `pattern`, today and yesterday
 * are shown as dates, too.
 */
export function dayLabel(time: string | undefined, pattern?: string, now = timeAtSchool()): string {
  if (!time) return "";
  const named = namedDays.find(([days]) => dayOf(time) === daysFrom(now, days));
  // "Tomorrow" is kept even with a pattern. For yesterday and "DD MMM", `named[0]` is -1, so the
  // condition fails and the date is formatted below.
  if (named && !(pattern && named[0] !== 1)) return named[1];
  return formatDate(time, pattern || "DD MMM YYYY");
}

/**
 * A missing date counts as time 0, which puts undated posts at the end.
 */
const newestFirst = (field: DateField) => (one: AllPostDetailedData, other: AllPostDetailedData) =>
  toDate(other[field] ?? 0).getTime() - toDate(one[field] ?? 0).getTime();

/** Groups consecutive posts of the same day. */
export function getSectionalList(
  posts: readonly AllPostDetailedData[] | undefined,
  pattern?: string,
  isByCreation = false,
): DateSection[] {
  const field = isByCreation ? "createdAt" : "publishedAt";
  const sections: DateSection[] = [];
  for (const post of posts ?? []) {
    const open = sections.at(-1);
    const date = post[field];
    // Just the last section is compared, so unsorted posts could produce two sections for one day.
    // Posts without a date share the day of time 0 and form a section with an empty title.
    if (open && dayOf(open.date ?? 0) === dayOf(date ?? 0)) open.data.push(post);
    else sections.push({ title: dayLabel(date, pattern), data: [post], date });
  }
  return sections;
}

/**
 * `Object.values` makes a new array, so sorting in place leaves the state's posts as they are.
 */
const getParsedOrderedAllPosts = (posts: PostsById, isWithoutPinned = false) =>
  Object.values(posts)
    .filter(({ isPinnedPost }) => !(isWithoutPinned && isPinnedPost))
    .sort(newestFirst("createdAt"));

export const feedsHelper = {
  getPostsOrderedByDate: (ids: readonly number[], posts: PostsById) =>
    getSectionalList(
      ids
        .map((id) => posts[id])
        .filter(Boolean)
        .sort(newestFirst("publishedAt")),
      "DD MMM",
    ),
  getSectionalList,
  getParsedOrderedAllPosts,
  // Passes true so that the sections use `createdAt`, the field the posts were sorted by. Another
  // field could split a day into several sections.
  getSectionalListOfAllPosts: (posts: PostsById, isWithoutPinned?: boolean, pattern?: string) =>
    getSectionalList(getParsedOrderedAllPosts(posts, isWithoutPinned), pattern, true),
  getBookmarkedState: (id: number, ids?: readonly number[]) => Boolean(ids?.includes(id)),
};
export type FeedsHelper = typeof feedsHelper;
