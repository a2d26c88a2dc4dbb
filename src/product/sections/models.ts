import type { PageParams } from "@/navigation";
import type { ProductViewProps } from "../page/model";

/** A course that is embedded in a newsfeed post. */
export interface EmbeddedCourseProps extends ProductViewProps {
  params?: PageParams<"courseDetailsSections">;
}

export interface SectionsProps extends EmbeddedCourseProps {
  bookmarks: readonly { noteBookId: number; lessonId: number | null }[];
  /** Resolves to true if the server has deleted the bookmark. */
  removeBookmark: (noteBookId: number) => Promise<boolean>;
  /** The last played lesson of each course, by course id. */
  lastAccessedLessons: Readonly<Record<number, { lessonId: number }>>;
}
