/*
 * Gathers the starting data of the school's areas into one object, the state that request handlers
 * read and change as school. createSchool calls the create functions afresh and then clones the
 * result, so two schools share nothing even where a function returns data kept in its module.
 * structuredClone copies Maps such as segments.products, but it throws on functions and drops the
 * prototype of class instances, so new state must be plain data. startedAt is handed to the areas
 * whose data depends on the start time.
 */
import { createAffiliates } from "./account/affiliates";
import { createAccounts } from "./account/data";
import type { Mail } from "./account/mails";
import { createWallets } from "./account/wallets";
import { createAddresses } from "./addresses/data";
import { createCatalog } from "./catalog/data";
import { createHolds } from "./catalog/holds";
import { createCommunities, createCommunityPosts } from "./communities/data";
import { createLikes } from "./communities/likes";
import { createConfigurations } from "./config/data";
import { createCourseRecords } from "./courses/data";
import { createNotebooks } from "./discussions/notebooks";
import { createDiscussions } from "./discussions/questions";
import { createTestRecords } from "./exams/quizzes";
import { createTaken } from "./exams/taken";
import { createFiles } from "./files/data";
import { createChat } from "./live/chat";
import { createLive } from "./live/routes";
import { createPosts } from "./newsfeed/posts";
import { createNotifications } from "./notifications/data";
import { createOrders } from "./orders/orders";
import { createPackageRecords } from "./packages/routes";
import { createSegments } from "./segments/data";
import { createSession } from "./session/data";
import { createTickets } from "./support/tickets";

/** The state of the running school. A new feature adds its data here. All dates are relative to `startedAt`. */
const fillSchool = (startedAt: number) => ({
  startedAt,
  /** Milliseconds by which the server's clock is ahead of the device. */
  clockAhead: 0,
  configurations: createConfigurations(),
  session: createSession(),
  accounts: createAccounts(),
  mails: [] as Mail[],
  segments: createSegments(),
  notifications: createNotifications(startedAt),
  files: createFiles(),
  chat: createChat(startedAt),
  live: createLive(),
  packages: createPackageRecords(),
  events: [] as unknown[],
  catalog: createCatalog(),
  holds: createHolds(startedAt),
  courses: createCourseRecords(startedAt),
  communities: createCommunities(),
  communityPosts: createCommunityPosts(startedAt),
  likes: createLikes(),
  discussions: createDiscussions(startedAt),
  notebooks: createNotebooks(startedAt),
  tickets: createTickets(startedAt),
  tests: createTestRecords(),
  taken: createTaken(),
  orders: createOrders(),
  wallets: createWallets(startedAt),
  affiliates: createAffiliates(),
  addresses: createAddresses(),
  posts: createPosts(startedAt),
  areWidgetsDown: false,
});

/**
 * Derived from the object itself, so a property added to fillSchool is part of School at once.
 * Lists that start out empty need a cast such as [] as Mail[], because an empty array doesn't tell
 * its element type.
 */
export type School = ReturnType<typeof fillSchool>;

/** Returns an independent copy, so that changes don't affect schools that are created later. */
export const createSchool = (startedAt: number): School => structuredClone(fillSchool(startedAt));
