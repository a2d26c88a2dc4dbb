import type { LessonsType } from "@/core/enums";

/** A lesson that the search found. */
export interface Hit {
  searchType: string;
  lessonId: number;
  lessonType: LessonsType;
  title: string;
  shortDesc: string | null;
  longDesc: string | null;
  duration: number;
  thumbnail: string | null;
  isTrial: boolean;
  sectionId: number;
  schoolId: number;
  /** Id of the course that contains the lesson. */
  productId: number;
  productType: number;
  productTitle: string;
  courseTitle: string;
  seoTitle: string;
}

export interface Hits {
  hitsData: Hit[];
  summary: { pageNumber: number; totalMatchedPages: number; totalMatchedRecords: number };
}
