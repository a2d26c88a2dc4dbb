import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "@/navigation";
import type { TicketData } from "./models";
import ticket from "./ticket/page";
import tickets from "./tickets/page";
import troubleshoot from "./troubleshoot/page";

/** Route parameters of the diagnosis. */
interface TicketParams {
  ticketData: TicketData;
  /** If true, the diagnosis sends no ticket, because the learner reports the issue in a form afterwards. */
  isTechnicalIssue: boolean;
}

declare global {
  interface RouteParams {
    /** A link can only pass a string as `ticketData`, which is ignored. */
    [routes.SUPPORT_TICKETS]: { ticketData?: TicketData | string };
    [routes.SUPPORT_TICKET]: { ticketId?: number | string };
    [routes.TROUBLESHOOT]: TicketParams;
  }
}

export const pages = {
  [routes.SUPPORT_TICKETS]: () => tickets,
  [routes.SUPPORT_TICKET]: () => ticket,
  [routes.TROUBLESHOOT]: () => troubleshoot,
} satisfies Pages;
