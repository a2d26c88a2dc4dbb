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

/** What a ticket is about. Players and checkouts add what they know. */
export interface SourceDetails {
  supportType?: number;
  title?: string;
  courseId?: number;
  transactionId?: string | number | null;
  lessonDetails?: object;
}

/** A request for support and who makes it. The pages of the diagnosis get it with their route. */
export interface TicketData {
  userId: number;
  userName: string | null;
  email: string | null;
  mobileNum: string | null;
  issueTitle?: string;
  subIssueTitle?: string;
  issueDescription: string;
  srcDetails?: object | null;
  /** Of the sub-type. */
  categoryId?: number;
  courseId?: number;
  /** A lesson's player asks, which knows no categories. */
  isPlayerIssue?: boolean;
  lessonDetails?: object;
}

/** A ticket in the learner's list. */
export interface SupportTicket {
  /** Opens the ticket; people know it by its `ticketId`. */
  id: number;
  title: string;
  ticketId?: unknown;
  updatedAt?: string;
  replyCount: number;
  /** One of `TicketStatus`. */
  ticketStatus: number;
  ticketDiscription?: string;
  courseId?: number;
}

export interface TicketReply {
  id: number;
  replyMessage: string;
  updatedAt?: string;
  replierName: string;
  replierPhoto: string | null;
  roleId?: number;
}

export interface TicketDetails {
  title: string;
  /** Opens the ticket; people know it by its `id`. */
  ticketId: number;
  id?: unknown;
  updatedAt?: string;
  description: string;
  /** One of `TicketStatus`. */
  status: number;
  email: string | null;
  mobileNum: string | null;
  deviceType: number;
}

export interface CurrentTicketDetails {
  ticketDetails: TicketDetails;
  /** The newest first. */
  ticketReplies: TicketReply[];
}
