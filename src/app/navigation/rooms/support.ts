/*
 * Maps the routes for support tickets and troubleshooting to functions that return their pages.
 * The system check is borrowed from the player feature.
 */
import { navigatorScreens as routes } from "@/core/constants";
import systemCheck from "@/player/system-check/page";
import ticket from "@/support/ticket/page";
import tickets from "@/support/tickets/page";
import troubleshoot from "@/support/troubleshoot/page";
import type { Pages } from "../pageProps";

export const support = {
  [routes.SUPPORT_TICKETS]: () => tickets,
  [routes.SUPPORT_TICKET]: () => ticket,
  [routes.TROUBLESHOOT]: () => troubleshoot,
  [routes.SYSTEM_CONFIGURATION_CHECK]: () => systemCheck,
} satisfies Pages;
