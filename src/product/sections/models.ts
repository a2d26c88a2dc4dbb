import type { PageParams } from "@/navigation";
import type { ProductViewProps } from "../page/model";

/** A course that stands in a post of the newsfeed. */
export interface EmbeddedCourseProps extends ProductViewProps {
  /** Of the page's route. */
  params?: PageParams<"courseDetailsSections">;
}

export interface SectionsProps extends EmbeddedCourseProps {
  /** The learner's bookmarks in the course. */
  bookmarks: readonly { noteBookId: number; lessonId: number | null }[];
  /** Answers whether the server took it. */
  removeBookmark: (noteBookId: number) => Promise<boolean>;
  /** By course. */
  lastAccessedLessons: Readonly<Record<number, { lessonId: number }>>;
}
