/*
 * Reads the stored state of the post-sign-in route under one fixed key, with the version number
 * that the caller supplies.
 */
import { persist } from "@/core/storage";
import type { PostSignInRouteState } from "./models";

export const POST_SIGIN_ROUTE_PERSIST_KEY = "postSiginInRoute";

export const getPostSignInRoutePersistData = (versions: { POST_SIGNIN_ROUTE: number }) =>
  persist.getValue<PostSignInRouteState>(POST_SIGIN_ROUTE_PERSIST_KEY, versions.POST_SIGNIN_ROUTE, 0);
