/*
 * Maps the routes for discussions, a single thread and notes to functions that return their pages,
 * checked against `Pages`.
 */
import { navigatorScreens as routes } from "@/core/constants";
import allDiscussions from "@/discussions/all/page";
import allNotes from "@/discussions/notes/page";
import thread from "@/discussions/thread/page";
import type { Pages } from "../pageProps";

export const discussions = {
  [routes.DISCUSSION]: () => allDiscussions,
  [routes.DISCUSSION_DETAILS]: () => thread,
  [routes.NOTES]: () => allNotes,
} satisfies Pages;
