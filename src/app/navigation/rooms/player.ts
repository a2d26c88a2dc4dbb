/*
 * Maps the routes for lessons, documents, live sessions and QR codes to functions that return
 * their pages. The keys are computed from `navigatorScreens`, so a route name that changes there
 * changes here too, without an edit to this map.
 */
import { navigatorScreens as routes } from "@/core/constants";
import coursePlayer from "@/player/course-player/page";
import liveRoom from "@/player/media/live/room/page";
import webinar from "@/player/media/live/webinar/page";
import packages from "@/player/media/packages/page";
import documents from "@/player/media/pdf/page";
import scannedContent from "@/player/qr-code/content/page";
import scanner from "@/player/qr-code/scan/page";
import type { Pages } from "../pageProps";

export const player = {
  [routes.LESSON_PLAYER]: () => coursePlayer,
  [routes.STANDALONE_PDF_PLAYER]: () => documents,
  [routes.STANDALONE_STH_PLAYER]: () => packages,
  [routes.LIVE_WEBINAR]: () => webinar,
  [routes.SUPER_LIVE]: () => liveRoom,
  [routes.QR_CODE_COMPONENT]: () => scanner,
  [routes.QR_PLAYER]: () => scannedContent,
} satisfies Pages;
