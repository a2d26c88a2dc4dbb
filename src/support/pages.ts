import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "@/navigation";
import type { TicketData } from "./models";
import ticket from "./ticket/page";
import tickets from "./tickets/page";
import troubleshoot from "./troubleshoot/page";

/** What the next ticket says by itself. */
interface TicketParams {
  ticketData: TicketData;
  /** The diagnosis raises no ticket. */
  isTechnicalIssue: boolean;
}

declare global {
  interface RouteParams {
    /** A link brings texts at best, which are no ticket. */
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
