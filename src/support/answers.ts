/*
 * Describes the rows that the support requests return and converts them to the app's own models.
 * `toTickets` builds the list, while `toTicketDetails` builds one ticket with its replies.
 * `toReply` converts a single reply, both for those details and for a reply that the learner has
 * just sent. Missing values get defaults on the way, so pages don't have to check for them all.
 */
import { deviceType } from "@/core/constants";
import { TicketStatus } from "@/core/enums";
import { decodeServerData, entriesOf } from "@/core/utils";
import type { CurrentTicketDetails, SupportTicket, TicketReply } from "./models";

export interface ReplyRow {
  id: number;
  reply_message?: string;
  updated_at?: string;
  user?: { name?: string; profile_photo_file_name?: string; role_id?: number } | null;
}

export interface TicketRow {
  id: number;
  ticket_id?: unknown;
  title?: string | null;
  updated_at?: string;
  description?: string;
  status?: number;
  course_id?: number;
  email?: string;
  mobileNum?: string;
  device_type?: number;
}

export interface TicketsAnswer {
  support_tickets?: TicketRow[] | null;
  /**
   * The counts come apart from the tickets and are matched by `support_id`. A ticket without an
   * entry here gets a count of 0.
   */
  replies?: { support_id: number; replies_count: number }[] | null;
}

export interface TicketAnswer {
  ticket?: TicketRow | null;
  replies?: ReplyRow[] | null;
}

/**
 * Converts the server's rows to tickets. Rows without a title are left out. The learner can't have written
 * them, because the app sends every ticket with a title.
 */
export const toTickets = ({ support_tickets, replies }: TicketsAnswer): SupportTicket[] =>
  entriesOf(support_tickets)
    .filter((row) => row.title?.trim())
    .map((row) => ({
      id: row.id,
      title: row.title ?? "",
      ticketId: row.ticket_id,
      updatedAt: row.updated_at,
      replyCount: replies?.find((one) => one?.support_id === row.id)?.replies_count ?? 0,
      ticketStatus: row.status ?? TicketStatus.TICKET_STATUS_CLOSED,
      ticketDiscription: row.description,
      courseId: row.course_id,
    }));

/**
 * A missing message or name becomes an empty string. An empty photo name becomes null, just like a
 * missing one.
 */
export const toReply = (row: ReplyRow): TicketReply => ({
  id: row.id,
  replyMessage: decodeServerData(row.reply_message) ?? "",
  updatedAt: row.updated_at,
  replierName: row.user?.name ?? "",
  replierPhoto: row.user?.profile_photo_file_name || null,
  roleId: row.user?.role_id,
});

/**
 * Here `ticketId` holds the row's `id`, and `id` holds its `ticket_id`; in the tickets from
 * `toTickets` it is the other way round. An empty email or mobile number becomes null.
 */
export const toTicketDetails = (ticket: TicketRow, replies?: ReplyRow[] | null): CurrentTicketDetails => ({
  ticketDetails: {
    title: ticket.title ?? "",
    ticketId: ticket.id ?? 0,
    id: ticket.ticket_id,
    updatedAt: ticket.updated_at,
    description: decodeServerData(ticket.description) ?? "",
    status: ticket.status || TicketStatus.TICKET_STATUS_CLOSED,
    email: ticket.email || null,
    mobileNum: ticket.mobileNum || null,
    deviceType: ticket.device_type || deviceType.DEVICE_WEB,
  },
  ticketReplies: entriesOf(replies).map(toReply),
});
