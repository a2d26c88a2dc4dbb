import { navigatorScreens as screens } from "@/core/constants";
import { navigate } from "@/navigation";
import type { TicketData } from "./models";

export const goToSignIn = () => navigate(screens.SIGNIN);

/** Opens the diagnosis, which begins by itself. For a technical issue it raises no ticket. */
export const navigateToTroubleShoot = (ticketData: TicketData, isTechnicalIssue: boolean) =>
  navigate(screens.TROUBLESHOOT, { ticketData, isTechnicalIssue });
