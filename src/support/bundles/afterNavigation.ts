import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import type { NavigationChange, SomeParams } from "@/navigation";
import { SupportStates, SupportTypes, TroubleShootStates } from "@/ui-mobile/enums";
import { noError, type SupportData } from "./state";

/** Players know no categories: their tickets go to those who look after playing. */
function routeTicket({ ticketData: ticket, isTechnicalIssue }: SomeParams): Partial<SupportData> {
  if (!ticket || typeof ticket !== "object") return { ticketData: null };
  return {
    isTechnicalIssue: Boolean(isTechnicalIssue),
    ticketData: ticket.isPlayerIssue ? { ...ticket, categoryId: SupportTypes.SUPPORT_TYPE_PLAYER } : ticket,
  };
}

/** A status at rest lets the next page ask for what it shows. */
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
