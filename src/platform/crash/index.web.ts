import { openFeed } from "../feed";
import type { Crash } from "./contract";

let hasStarted = false;
const feed = openFeed("crash", { bundleId: "", reports: [], breadcrumbs: [], user: [] });

export const crash: Crash = {
  start: (bundleId) => {
    hasStarted = true;
    feed.bundleId = bundleId;
  },
  isStarted: () => hasStarted,
  notify: (error) => void feed.reports.push(error),
  setUser: (id, email, name) => {
    feed.user = [id, email, name];
  },
  leaveBreadcrumb: (text) => void feed.breadcrumbs.push(text),
};
