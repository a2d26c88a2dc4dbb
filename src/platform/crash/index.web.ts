import { exposeControls } from "../simulated-device";
import type { Crash } from "./contract";

/** Limits the number of stored reports and breadcrumbs, because the page may stay open for days. */
const KEPT_ENTRIES = 200;

let hasStarted = false;
const controls = exposeControls("crash", { bundleId: "", reports: [], breadcrumbs: [], user: [] });

const keep = <T>(entries: T[], entry: T) => {
  entries.push(entry);
  if (entries.length > KEPT_ENTRIES) entries.shift();
};

export const crash: Crash = {
  start: (bundleId) => {
    hasStarted = true;
    controls.bundleId = bundleId;
  },
  isStarted: () => hasStarted,
  keepAlive: () => undefined,
  notify: (error) => keep(controls.reports, error),
  setUser: (id, email, name) => {
    controls.user = [id, email, name];
  },
  leaveBreadcrumb: (text) => keep(controls.breadcrumbs, text),
};
