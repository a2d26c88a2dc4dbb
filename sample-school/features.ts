/*
 * Joins what the feature folders export into two flat lists, one of routes and one of scenes.
 * startSampleSchool hands the routes to the server, which answers requests with them, and the
 * scenes to the running school, where each is a named change to the school's data. Nothing here
 * keeps state: the one scene defined in place, emptySchool, changes the school object that is
 * passed to it.
 */
import { affiliateRoutes } from "./account/affiliates";
import { ownProfileRoutes } from "./account/profile";
import { referralRoutes } from "./account/referrals";
import { accountRoutes } from "./account/routes";
import { accountScenes } from "./account/scenes";
import { walletRoutes } from "./account/wallets";
import { addressRoutes } from "./addresses/routes";
import { catalogRoutes } from "./catalog/routes";
import { likeRoutes } from "./communities/likes";
import { communityRoutes } from "./communities/routes";
import { configRoutes } from "./config/routes";
import { configScenes } from "./config/scenes";
import { widgetScenes } from "./config/widgetScenes";
import { courseRoutes } from "./courses/routes";
import { courseScenes } from "./courses/scenes";
import { boardRoutes } from "./discussions/boards";
import { notebookRoutes } from "./discussions/notebooks";
import { eventRoutes } from "./events/routes";
import { explanationRoutes } from "./exams/explanations";
import { resultRoutes } from "./exams/results";
import { testRoutes } from "./exams/routes";
import { fileRoutes } from "./files/routes";
import { gatewayRoutes } from "./gateway/pages";
import { invoiceRoutes } from "./invoices/routes";
import type { Route } from "./kernel/routes";
import type { Scene } from "./kernel/scenes";
import { chatRoutes } from "./live/chat";
import { qrRoutes } from "./live/qrCodes";
import { liveRoutes } from "./live/routes";
import { mediaRoutes } from "./media/routes";
import { likedPostRoutes } from "./newsfeed/likedPosts";
import { newsfeedRoutes } from "./newsfeed/routes";
import { newsfeedScenes } from "./newsfeed/scenes";
import { notificationRoutes } from "./notifications/routes";
import { orderRoutes, orderScenes } from "./orders/routes";
import { packageRoutes } from "./packages/routes";
import { pageRoutes } from "./pages/routes";
import { profileRoutes } from "./profile/routes";
import { scriptRoutes } from "./scripts/routes";
import { segmentRoutes } from "./segments/routes";
import { sessionRoutes } from "./session/routes";
import { sessionScenes } from "./session/scenes";
import { subscriptionRoutes, subscriptionScenes } from "./subscriptions/routes";
import { formRoutes } from "./support/form";
import { speedTestRoutes } from "./support/speedTest";
import { ticketRoutes } from "./support/tickets";

/** All endpoints of the sample school. A new feature adds its routes here. Unknown paths get a 404. */
export const routes: Route[] = [
  ...configRoutes,
  ...speedTestRoutes,
  ...sessionRoutes,
  ...accountRoutes,
  ...profileRoutes,
  ...catalogRoutes,
  ...courseRoutes,
  ...orderRoutes,
  ...testRoutes,
  ...resultRoutes,
  ...gatewayRoutes,
  ...subscriptionRoutes,
  ...walletRoutes,
  ...ownProfileRoutes,
  ...referralRoutes,
  ...affiliateRoutes,
  ...invoiceRoutes,
  ...addressRoutes,
  ...likeRoutes,
  ...communityRoutes,
  ...boardRoutes,
  ...notebookRoutes,
  ...ticketRoutes,
  ...formRoutes,
  ...segmentRoutes,
  ...notificationRoutes,
  ...newsfeedRoutes,
  ...likedPostRoutes,
  ...eventRoutes,
  ...fileRoutes,
  ...chatRoutes,
  ...liveRoutes,
  ...qrRoutes,
  ...packageRoutes,
  ...mediaRoutes,
  ...scriptRoutes,
  ...explanationRoutes,
  ...pageRoutes,
];

/**
 * Clears only the data named in set. Whatever else the school holds at that moment, such as
 * attempts at tests in school.taken, stays as it was, so this scene can be combined with others.
 */
const emptySchool: Scene = {
  name: "empty-school",
  shows: "a school on its first day: no products, groups or notifications",
  set: (school) => {
    // The catalog object itself stays and only these three lists are replaced, so code that holds
    // a reference to the catalog sees the empty lists, and its other fields survive.
    Object.assign(school.catalog, { products: [], categories: [], teachers: [] });
    school.holds = [];
    school.posts = [];
    Object.assign(school.segments, { all: [], order: [] });
    school.notifications.general = [];
    // The batches are emptied in place, unlike the general list above, which is exchanged for a
    // new array.
    school.notifications.batches.clear();
  },
};

/**
 * A scene has to be in this list to be usable, since POST /control/scene refuses names that the
 * running school does not know. The order here does not decide which scene wins; scenes are
 * applied in the order in which a caller names them.
 */
export const scenes: Scene[] = [
  ...configScenes,
  ...sessionScenes,
  ...accountScenes,
  ...courseScenes,
  ...orderScenes,
  ...subscriptionScenes,
  ...widgetScenes,
  ...newsfeedScenes,
  emptySchool,
];
