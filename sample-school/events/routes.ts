import { json } from "../kernel/reply";
import { type Call, open } from "../kernel/routes";

/** Events come as a list; the school keeps them for whoever wants to know what the app reported. */
function collect({ school, given }: Call) {
  school.events.push(...[given ?? []].flat());
  return json({ received: school.events.length });
}

export const eventRoutes = [open(["collector", "playtime"], "POST", "/events", collect)];
