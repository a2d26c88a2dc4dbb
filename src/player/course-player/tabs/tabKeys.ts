import { lessonsType, navigationTabScreens } from "@/core/enums";
import type { CourseDetails, Lesson } from "@/courses";
import type { TextKey } from "@/i18n";

export type TabKey = "syllabus" | "recentlyAdded" | "chapters" | "discussion" | "Bookmarks" | "more";

interface TabSpec {
  title: TextKey;
  /** Id of the tab in analytics events. */
  screen: number;
}

export const tabs: Record<TabKey, TabSpec> = {
  syllabus: { title: "common:Lessons", screen: navigationTabScreens.PLAYER_SYLLABUS_TAB },
  recentlyAdded: {
    title: "product:recentlyAdded",
    screen: navigationTabScreens.PLAYER_RECENTLY_ADDED_TAB,
  },
  chapters: { title: "common:Chapters", screen: navigationTabScreens.PLAYER_CHAPTERS_TAB },
  discussion: { title: "common:Discussions", screen: navigationTabScreens.PLAYER_DISCUSSION_TAB },
  Bookmarks: { title: "common:Bookmarks", screen: navigationTabScreens.PLAYER_NOTEBOOK_TAB },
  more: { title: "common:more", screen: navigationTabScreens.PLAYER_MORE_TAB },
};

interface Around {
  course: CourseDetails | null;
  /** The bundle from which the learner opened the course. Null without such a bundle, or until it has loaded. */
  bundle: CourseDetails | null;
  lesson: Lesson | null;
  isSignedIn: boolean;
}

/** Whether the course offers a feature. The course's bundle may disable it. */
const offers = (switched: "isDiscussionEnabled" | "isNotesEnabled", { course, bundle }: Around) =>
  Boolean(course?.[switched]) && bundle?.[switched] !== false;

/**
 * The player's tabs for the current lesson, in display order. `shown` are the tabs that the lesson already has. They
 * stay, because they may contain unsent text.
 */
export function tabsFor(around: Around, shown: TabKey[]): TabKey[] {
  const { course, lesson, isSignedIn } = around;
  const isShown: Record<TabKey, boolean> = {
    syllabus: true,
    recentlyAdded: true,
    chapters: lesson?.lessonType === lessonsType.VIDEO && lesson.lessonChapters.length > 0,
    discussion: offers("isDiscussionEnabled", around),
    Bookmarks: isSignedIn && offers("isNotesEnabled", around),
    more: Boolean(
      course?.isFaqEnabled ||
        course?.isShowAuthorsEnabled ||
        course?.courseDescription ||
        course?.courseShortDescription ||
        course?.isReviewsEnabled ||
        course?.isDiscussionEnabled ||
        course?.isNotesEnabled,
    ),
  };
  return (Object.keys(isShown) as TabKey[]).filter((key) => isShown[key] || shown.includes(key));
}
