/*
 * Registers the player's pages under their route names and declares the parameters that each route
 * takes. The types and the map use the same route constants, so a new page needs an entry in both.
 */
import { navigatorScreens as routes } from "@/core/constants";
import type { LessonParams } from "@/courses";
import type { Pages } from "@/navigation";
import coursePlayer from "./course-player/page";
import liveRoom from "./media/live/room/page";
import webinar from "./media/live/webinar/page";
import packages from "./media/packages/page";
import documents from "./media/pdf/page";
import scannedContent from "./qr-code/content/page";
import scanner from "./qr-code/scan/page";
import systemCheck from "./system-check/page";

declare global {
  // Declared globally, so these entries merge with the `RouteParams` of other modules. `undefined`
  // marks a route without parameters.
  interface RouteParams {
    [routes.LESSON_PLAYER]: LessonParams & {
      currentProductType?: number | string;
      /** Parts of the lesson's URL on the school's website. The player ignores them. */
      params?: unknown;
    };
    [routes.STANDALONE_PDF_PLAYER]: undefined;
    [routes.STANDALONE_STH_PLAYER]: undefined;
    [routes.LIVE_WEBINAR]: { liveWebinarJoinUrl: string };
    [routes.SUPER_LIVE]: { superLiveJoinUrl: string; playerProps: { currentLessonId: number } };
    [routes.QR_CODE_COMPONENT]: undefined;
    [routes.QR_PLAYER]: undefined;
    /**
     * Refers to the parameters of the troubleshooting route, so a change there applies here too.
     */
    [routes.SYSTEM_CONFIGURATION_CHECK]: RouteParams[typeof routes.TROUBLESHOOT];
  }
}

/**
 * Each entry is a function that returns the page. `satisfies` checks the map against `Pages` but
 * keeps its exact keys in the type.
 */
export const pages = {
  [routes.LESSON_PLAYER]: () => coursePlayer,
  [routes.STANDALONE_PDF_PLAYER]: () => documents,
  [routes.STANDALONE_STH_PLAYER]: () => packages,
  [routes.LIVE_WEBINAR]: () => webinar,
  [routes.SUPER_LIVE]: () => liveRoom,
  [routes.QR_CODE_COMPONENT]: () => scanner,
  [routes.QR_PLAYER]: () => scannedContent,
  [routes.SYSTEM_CONFIGURATION_CHECK]: () => systemCheck,
} satisfies Pages;
