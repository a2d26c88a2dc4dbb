import { navigatorScreens as screens } from "@/core/constants";
import { navigate } from "@/navigation";
import type { TicketData } from "./models";

export const goToSignIn = () => navigate(screens.SIGNIN);

/**
 * Opens the screen that runs the diagnosis. With `isTechnicalIssue`, the diagnosis sends no ticket, because
 * the learner reports the issue in a form afterwards.
 */
export const navigateToTroubleShoot = (ticketData: TicketData, isTechnicalIssue: boolean) =>
  navigate(screens.TROUBLESHOOT, { ticketData, isTechnicalIssue });
