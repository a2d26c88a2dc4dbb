import { type NewEntry, sendOnce } from "@/core/app-state";
import type { ActionContext } from "@/core/store";
import { decodeServerData } from "@/core/utils";
import type { ReplyRow, TicketAnswer, TicketsAnswer } from "../answers";
import { API_URLS } from "../constants";
import type { SupportData } from "./state";

type Post<Reply> = NewEntry<Reply>["post"];

export interface TicketBody {
  title?: string;
  description: string;
  detail_info: string | null;
}

const QUICK_LOOK = 5000;
/** Nobody knows what stands there already: then no equal entry may be taken for the new one. */
const UNKNOWN = Number.MAX_SAFE_INTEGER;

const wordsOf = (text?: string | null) => decodeServerData(text)?.trim() ?? "";

const lookUp = <Reply>({ httpApi }: ActionContext, url: string, timeout?: number) =>
  httpApi.get<Reply>(url, undefined, undefined, undefined, undefined, true, timeout);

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
    newestId: held ? Math.max(0, ...held.map(({ id }) => id)) : UNKNOWN,
    post,
    find: async (newerThan, timeout) => {
      const { response } = await lookUp<TicketAnswer>(context, ticketAddress(ticketKey), timeout);
      const name = context.store.selectSharedUserName();
      return response.replies
        ?.filter(Boolean)
        .find(
          ({ id, user, reply_message }) =>
            id > newerThan && user?.name === name && wordsOf(reply_message) === wordsOf(text),
        );
    },
  });
}

async function newestTicket(context: ActionContext): Promise<number> {
  try {
    const { response } = await lookUp<TicketsAnswer>(context, API_URLS.SUPPORT_TICKETS_URL, QUICK_LOOK);
    return Math.max(0, ...(response.support_tickets ?? []).filter(Boolean).map(({ id }) => id));
  } catch {
    return UNKNOWN;
  }
}

/** The app shows no list of tickets, so it asks for the newest one before it adds another. */
export async function sendTicket(context: ActionContext, ticket: TicketBody, post: Post<object>) {
  const { title, description, detail_info } = ticket;
  return sendOnce<object>({
    noteKey: "supportData:sent",
    text: JSON.stringify([title, description, detail_info]),
    newestId: await newestTicket(context),
    post,
    find: async (newerThan, timeout) => {
      const { response } = await lookUp<TicketsAnswer>(context, API_URLS.SUPPORT_TICKETS_URL, timeout);
      return response.support_tickets
        ?.filter(Boolean)
        .find(
          (one) =>
            one.id > newerThan &&
            wordsOf(one.title) === wordsOf(title) &&
            wordsOf(one.description) === wordsOf(description),
        );
    },
  });
}
