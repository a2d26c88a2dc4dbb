import { navigatorScreens as screens } from "@/core/constants";
import { navigate } from "@/navigation";
import type { TicketData } from "./models";

export const goToSignIn = () => navigate(screens.SIGNIN);

/** Opens the diagnosis screen, which starts the diagnosis immediately. For technical issues it sends no ticket. */
export const navigateToTroubleShoot = (ticketData: TicketData, isTechnicalIssue: boolean) =>
  navigate(screens.TROUBLESHOOT, { ticketData, isTechnicalIssue });
