import type { navigatorScreens as routes } from "@/core/constants";
import type { TicketData } from "./models";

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
    [routes.SYSTEM_CONFIGURATION_CHECK]: TicketParams;
  }
}
