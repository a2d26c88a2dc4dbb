import { findNewer, lookUp, type NewEntry, newestOf, QUICK_LOOK, sendOnce, wordsOf } from "@/core/app-state";
import type { ActionContext } from "@/core/store";
import { entriesOf } from "@/core/utils";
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
    newestId: held ? newestOf(held.map(({ id }) => id)) : UNKNOWN,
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

async function newestTicket(context: ActionContext): Promise<number> {
  try {
    return newestOf(entriesOf(await ticketsOf(context, QUICK_LOOK)).map(({ id }) => id));
  } catch {
    return UNKNOWN;
  }
}

/** The app shows no list of tickets, so it asks for the newest one before it adds another. */
export async function sendTicket(context: ActionContext, ticket: TicketBody, post: Post<object>) {
  const { title, description } = ticket;
  return sendOnce<object>({
    noteKey: "supportData:sent",
    text: JSON.stringify([title, description]),
    newestId: await newestTicket(context),
    // Nothing in the answer is needed: that one has come says that the school has the ticket.
    post: async () => {
      await post();
      return { response: {} };
    },
    find: async (newerThan, timeout) =>
      findNewer(
        await ticketsOf(context, timeout),
        newerThan,
        (one) => wordsOf(one.title) === wordsOf(title) && wordsOf(one.description) === wordsOf(description),
      ),
  });
}
