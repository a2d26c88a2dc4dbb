/*
 * Hands replies and tickets to `sendDraft`, together with two callbacks. `post` makes the request,
 * and `readEqual` fetches the entries from the server and keeps those with the same text, so that
 * an entry that has already arrived can be recognised. Texts are compared through `wordsOf` on
 * both sides. The draft of a ticket is forgotten only after the sending has succeeded.
 */
import { lookUp, sendDraft, wordsOf } from "@/core/app-state";
import { noteWithDraft, type SentNote } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { encodeServerData, entriesOf } from "@/core/utils";
import type { ReplyRow, TicketAnswer, TicketRow, TicketsAnswer } from "../answers";
import { API_URLS } from "../constants";
import { ticketDraft } from "../drafts";
import type { SupportData } from "./state";

/**
 * The key can be a string from a link, so it is encoded to stay a single path segment: "a/b"
 * becomes "a%2Fb". A missing key gives the address of ticket 0.
 */
export const ticketAddress = (ticketKey: SupportData["currentTicketId"]) =>
  `${API_URLS.SUPPORT_TICKETS_URL}/${encodeURIComponent(String(ticketKey ?? 0))}`;

/** Posts a reply. A retry after a lost response doesn't create a duplicate. */
export function sendReply(
  context: ActionContext,
  ticketKey: SupportData["currentTicketId"],
  text: string,
  note?: SentNote,
) {
  const { currentTicketId, currentTicketDetails } = context.getState().supportData;
  // The replies in the state belong to the current ticket, so their ids are of use only if the
  // reply goes to that ticket. The comparison is strict: 7 and "7" count as different tickets, and
  // `known` is then undefined.
  const held = currentTicketId === ticketKey ? currentTicketDetails?.ticketReplies : undefined;
  return sendDraft<ReplyRow>({
    note,
    known: held?.map(({ id }) => id),
    post: () => {
      const reply = { support_id: ticketKey, reply_message: encodeServerData(text) };
      return context.httpApi.post(API_URLS.REPLY_TICKET_URL, reply);
    },
    readEqual: async (timeout) => {
      const { replies } = await lookUp<TicketAnswer>(context, ticketAddress(ticketKey), undefined, timeout);
      const name = context.store.selectSharedUserName();
      // The name is compared too, because someone else in the same ticket may have written the
      // same words.
      return entriesOf(replies).filter(
        ({ user, reply_message }) => user?.name === name && wordsOf(reply_message) === wordsOf(text),
      );
    },
  });
}

/** Posts a ticket. If the ticket form is sent again after a lost response, no duplicate is created. */
export async function sendTicket(context: ActionContext, ticket: { description: string }) {
  const { description } = ticket;
  // A description that differs from the stored draft, or is empty, is sent without a note.
  const isDraft = description && description === ticketDraft.read();
  const result = await sendDraft<TicketRow>({
    note: isDraft ? noteWithDraft(ticketDraft.key) : undefined,
    // Any successful response will do, even an empty one, but `sendDraft` expects an object.
    post: async () => {
      const { response } = await context.httpApi.post<TicketRow>(API_URLS.SUPPORT_TICKETS_URL, { ticket });
      return { response: { ...response } };
    },
    readEqual: async (timeout) => {
      const url = API_URLS.SUPPORT_TICKETS_URL;
      const { support_tickets } = await lookUp<TicketsAnswer>(context, url, undefined, timeout);
      return entriesOf(support_tickets).filter((one) => wordsOf(one.description) === wordsOf(description));
    },
  });
  // Not reached if `sendDraft` rejects, so the learner's text is kept for another attempt.
  ticketDraft.forget(description);
  return result;
}
