/** An issue type within a category. Tickets refer to it by its id. */
export interface SupportSubType {
  id: number;
  subTypeName: string;
  customDescription?: unknown;
}

/** A category of support tickets. */
export interface SupportType {
  /** One of `SupportTypes`. */
  supportType: number;
  supportName: string;
  subTypes: SupportSubType[];
}

/** Identifies the content that a learner has reported. */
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
  /** Id of the `SupportSubType`. */
  categoryId: number;
  courseId?: number;
}

/** The page from which a ticket was raised, with its context. The player and the checkout add their own fields. */
export interface SourceDetails {
  supportType?: number;
  title?: string;
  courseId?: number;
  transactionId?: string | number | null;
  lessonDetails?: object;
}

/** A support ticket to be sent, with the learner who sends it. The diagnosis screens get it as a route parameter. */
export interface TicketData {
  userId: number;
  userName: string | null;
  email: string | null;
  mobileNum: string | null;
  issueTitle?: string;
  subIssueTitle?: string;
  issueDescription: string;
  srcDetails?: object | null;
  /** Id of the `SupportSubType`. */
  categoryId?: number;
  courseId?: number;
  /** True if the ticket comes from the lesson player, which doesn't know the categories. */
  isPlayerIssue?: boolean;
  lessonDetails?: object;
}

/** A ticket in the learner's list. */
export interface SupportTicket {
  /** Identifies the ticket in requests, unlike `ticketId`. */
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
  /** Identifies the ticket in requests, unlike `id`. */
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
  /** Sorted from newest to oldest. */
  ticketReplies: TicketReply[];
}
