import { navigatorScreens as screens } from "@/core/constants";
import { navigate } from "@/navigation";
import type { TicketData } from "./models";

const now = () => ({ navigationId: Date.now() });

export const goToSignIn = () => navigate(screens.SIGNIN, now());

/** Opens the diagnosis, which begins by itself. For a technical issue it raises no ticket. */
export const navigateToTroubleShoot = (ticketData: TicketData, isTechnicalIssue: boolean) =>
  navigate(screens.TROUBLESHOOT, { ticketData, isTechnicalIssue, ...now() });
