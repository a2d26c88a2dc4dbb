import { json } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";

/** Receives analytics events. The school stores them, so that tests can check what the app has reported. */
function collect({ school, given }: Call) {
  school.events.push(...[given ?? []].flat());
  return json({ received: school.events.length });
}

export const eventRoutes = [open(["collector", "playtime"], "POST", "/events", collect)];
