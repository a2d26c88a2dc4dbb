/** One kind of issue in a category; tickets name it by its id. */
export interface SupportSubType {
  id: number;
  subTypeName: string;
  customDescription?: unknown;
}

/** What learners write to support about. */
export interface SupportType {
  /** One of `SupportTypes`. */
  supportType: number;
  supportName: string;
  subTypes: SupportSubType[];
}

/** What a report is about, for whoever reads it. */
export interface ReportedContent {
  supportType: number;
  discussionId?: number;
  communitySlug?: string;
  communityPostId?: number;
}

export interface Demand {
  subIssueTitle: string;
  issueDescription: string;
  srcDetails?: ReportedContent | null;
  /** Of the sub-type. */
  categoryId: number;
  courseId?: number;
}
