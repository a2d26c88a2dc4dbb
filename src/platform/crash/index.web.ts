import { openFeed } from "../feed";
import type { Crash } from "./contract";

/** Limits the number of stored reports and breadcrumbs, because the page may stay open for days. */
const KEPT_ENTRIES = 200;

let hasStarted = false;
const feed = openFeed("crash", { bundleId: "", reports: [], breadcrumbs: [], user: [] });

const keep = <T>(entries: T[], entry: T) => {
  entries.push(entry);
  if (entries.length > KEPT_ENTRIES) entries.shift();
};

export const crash: Crash = {
  start: (bundleId) => {
    hasStarted = true;
    feed.bundleId = bundleId;
  },
  isStarted: () => hasStarted,
  keepAlive: () => undefined,
  notify: (error) => keep(feed.reports, error),
  setUser: (id, email, name) => {
    feed.user = [id, email, name];
  },
  leaveBreadcrumb: (text) => keep(feed.breadcrumbs, text),
};
