import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { SupportStates, SupportTypes, TroubleShootStates } from "@/core/enums";
import type { NavigationChange, SomeParams } from "@/navigation";
import { noError, type SupportData } from "./state";

/**
 * Reads the ticket from the parameters of the opened screen. Tickets from the lesson player have no category, so they
 * get the category for player issues.
 */
function routeTicket({ ticketData: ticket, isTechnicalIssue }: SomeParams): Partial<SupportData> {
  if (!ticket || typeof ticket !== "object") return { ticketData: null };
  return {
    isTechnicalIssue: Boolean(isTechnicalIssue),
    ticketData: ticket.isPlayerIssue ? { ...ticket, categoryId: SupportTypes.SUPPORT_TYPE_PLAYER } : ticket,
  };
}

/** Resets the request status, so that the next page fetches its data. */
export function afterNavigation({
  currentScreen,
  prevScreen,
  params,
}: NavigationChange): Partial<SupportData> {
  if (currentScreen === screens.SUPPORT_TICKETS && prevScreen !== screens.SUPPORT_TICKETS)
    return { supportState: SupportStates.IDLE, apiStatus: fetchStatus.IDLE, supportTypes: [] };
  return {
    apiStatus: fetchStatus.IDLE,
    ...noError,
    currentTicketId: params?.ticketId as SupportData["currentTicketId"],
    currentTicketDetails: null,
    troubleShootState: TroubleShootStates.IDLE,
    failure: null,
    isTicketSent: false,
    ...routeTicket(params ?? {}),
  };
}
