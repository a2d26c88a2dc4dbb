import { findNewer, lookUp, type NewEntry, newestOf, sendOnce, wordsOf } from "@/core/app-state";
import type { ActionContext } from "@/core/store";
import { entriesOf, timeAtSchool, toDate } from "@/core/utils";
import type { ReplyRow, TicketAnswer, TicketsAnswer } from "../answers";
import { API_URLS } from "../constants";
import type { SupportData } from "./state";

type Post<Reply> = NewEntry<Reply>["post"];

export interface TicketBody {
  title?: string;
  description: string;
  detail_info: string | null;
}

/** Nobody knows what stands there already: then no equal entry may be taken for the new one. */
const UNKNOWN = Number.MAX_SAFE_INTEGER;

export const ticketAddress = (ticketKey: SupportData["currentTicketId"]) =>
  `${API_URLS.SUPPORT_TICKETS_URL}/${encodeURIComponent(String(ticketKey ?? 0))}`;

/** A reply must not stand there twice because an answer was lost. */
export function sendReply(
  context: ActionContext,
  ticketKey: SupportData["currentTicketId"],
  text: string,
  post: Post<ReplyRow>,
) {
  const { currentTicketId, currentTicketDetails } = context.getState().supportData;
  const held = currentTicketId === ticketKey ? currentTicketDetails?.ticketReplies : undefined;
  return sendOnce<ReplyRow>({
    noteKey: `supportData:sent:${ticketKey}`,
    text,
    newerThan: held ? newestOf(held.map(({ id }) => id)) : UNKNOWN,
    post,
    find: async (newerThan, timeout) => {
      const { replies } = await lookUp<TicketAnswer>(context, ticketAddress(ticketKey), undefined, timeout);
      const name = context.store.selectSharedUserName();
      return findNewer(
        replies,
        newerThan,
        ({ user, reply_message }) => user?.name === name && wordsOf(reply_message) === wordsOf(text),
      );
    },
  });
}

const ticketsOf = async (context: ActionContext, timeout?: number) =>
  (await lookUp<TicketsAnswer>(context, API_URLS.SUPPORT_TICKETS_URL, undefined, timeout)).support_tickets;

/** How far the school's clock may be from what the app knows of it. */
const CLOCKS_APART = 60_000;

/** The app shows no list of tickets, and a new one waits for none: only where its answer is lost it is looked for. */
export function sendTicket(context: ActionContext, { title, description }: TicketBody, post: Post<object>) {
  return sendOnce<object>({
    noteKey: "supportData:sent",
    text: JSON.stringify([title, description]),
    newerThan: timeAtSchool() - CLOCKS_APART,
    // Nothing in the answer is needed: that one has come says that the school has the ticket.
    post: async () => {
      await post();
      return { response: {} };
    },
    find: async (newerThan, timeout) =>
      entriesOf(await ticketsOf(context, timeout)).find(
        (one) =>
          toDate(one.updated_at ?? 0).getTime() > newerThan &&
          wordsOf(one.title) === wordsOf(title) &&
          wordsOf(one.description) === wordsOf(description),
      ),
  });
}
