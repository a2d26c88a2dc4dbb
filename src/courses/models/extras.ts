import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { LessonsType } from "@/core/enums";
import type { PlatformTime } from "./times";

export interface AuthorsDetails {
  authorId: number;
  authorName: string;
  /** The file name or the URL of the author's picture. */
  authorImage: string | null;
  bio: string;
  fb: string | null;
  linkedIn: string | null;
  twitter: string | null;
  mobile: string | null;
  youtube: string;
  whatsapp: string;
  telegram: string;
}

/** Before the authors have loaded, only the status is set. */
export interface ProductAuthors {
  fetchStatus: FetchStatus;
  error?: RequestFailure | null;
  authorsData?: AuthorsDetails[];
  lastFetchTime?: number;
}

export interface FaqDetails {
  question: string;
  answer: string;
}

/** A product's FAQ. `faqData` is missing until the request has succeeded. */
export interface FaqRecord {
  fetchStatus?: FetchStatus;
  error?: RequestFailure | null;
  faqData?: FaqDetails[];
  lastFetchTime?: number;
}

export interface RecentLessonEntry {
  id: number;
  title: string;
  lessonType: LessonsType;
  courseId: number;
  sectionId: number;
  sectionTitle: string;
  createdAt: PlatformTime;
}
