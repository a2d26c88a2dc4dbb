/*
 * Steers and inspects a running school over HTTP. answerControl chooses by method and path, where
 * the path comes without the /control prefix that the help texts show. It holds no state: scenes,
 * faults, the request log and the data all belong to the RunningSchool, and messages for connected
 * apps go out through its deviceFeed. Calls that change scenes or faults reply with what is active
 * afterwards, so a caller sees the effect at once.
 */
import { type Fault, faultKinds } from "./faults";
import { json, type Reply, refuse } from "./reply";
import { queryRecord } from "./requestLog";
import type { RunningSchool } from "./runningSchool";
import { settingsFor } from "./services";

const use = {
  "GET /control": "this list",
  "POST /control/scene": '{"name": "dark-colours"}, or {"names": [...]}: lays scenes over the present state',
  "POST /control/fault":
    '{"kind": "status", "path": "/learner/v4/login", "status": 500, "times": 1}; {} clears all',
  "POST /control/reset": "a fresh school: no scenes, no faults, no requests",
  "GET /control/requests": "requests received, with ?path= and ?method= to narrow them down",
  "GET /control/mails": "mails that the school has sent, newest first",
  "POST /control/push":
    '{"title": "New lesson", "message": "Bread", "link": "/learn/kitchen-chemistry"}: a push message to the apps in browsers',
  "POST /control/chat":
    '{"path": "20260301/7_1234", "room": {"liveClassStatus": "Started"}}: opens or changes the room of a live class',
  "POST /control/link": '{"link": "/learn/kitchen-chemistry"}: opens a link in them',
};

const overview = (running: RunningSchool, origin: string) => ({
  use,
  settings: settingsFor(origin),
  scenes: Object.fromEntries(running.scenes.map(({ name, shows }) => [name, shows])),
  activeScenes: running.activeScenes(),
  faults: faultKinds,
  activeFaults: running.faults,
});

function setScenes(running: RunningSchool, body: Record<string, unknown>): Reply {
  // Accepts one name or a list under either key, and names wins if both are present. With neither,
  // the list is empty, so nothing changes and the reply just reports the active scenes.
  const names = [body.names ?? body.name ?? []].flat().map(String);
  // All names are checked before the first scene is laid, so a single unknown name leaves the
  // school as it was.
  const unknown = names.find((name) => !running.scenes.some((scene) => scene.name === name));
  if (unknown !== undefined) return refuse(404, `There is no scene "${unknown}". GET /control lists them.`);
  for (const name of names) running.scene(name);
  return json({ activeScenes: running.activeScenes() });
}

function setFault(running: RunningSchool, body: Record<string, unknown>): Reply {
  // A body without a kind clears the faults. For the rest, hasOwn accepts only the table's own
  // keys, so an inherited name such as "toString" is refused.
  if (body.kind === undefined) running.clearFaults();
  else if (Object.hasOwn(faultKinds, String(body.kind))) running.fault(body as unknown as Fault);
  else return refuse(404, `There is no fault "${body.kind}". GET /control lists them.`);
  return json({ activeFaults: running.faults });
}

/** Adds the school's host to a link that is only a path. */
const wholeLink = (link: unknown) => String(link ?? "").replace(/^\//, "{{WEB_URL}}/");

const texts = (body: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(body).map(([name, value]) => [name, String(value)]));

export interface ControlCall {
  method: string;
  path: string;
  query: URLSearchParams;
  body: Record<string, unknown>;
  origin: string;
}

/**
 * The endpoints that control the sample school. Simulated faults don't affect these endpoints, and the request log
 * doesn't contain calls to them.
 */
export function answerControl(running: RunningSchool, call: ControlCall): Reply {
  switch (`${call.method} ${call.path}`) {
    case "GET /":
      return json(overview(running, call.origin));
    case "POST /scene":
      return setScenes(running, call.body);
    case "POST /fault":
      return setFault(running, call.body);
    case "POST /reset":
      running.reset();
      return json({ activeScenes: [], activeFaults: [] });
    case "GET /requests":
      return json(running.requests(queryRecord(call.query) as { path?: string; method?: string }));
    case "GET /mails":
      return json(running.data().mails);
    case "POST /push": {
      // The link comes after the spread so that the completed one replaces the raw text:
      // "/learn/bread" becomes "{{WEB_URL}}/learn/bread", while a link that does not begin with a
      // slash stays unchanged.
      const push = { ...texts(call.body), link: wholeLink(call.body.link) };
      return json({ apps: running.deviceFeed.send({ push }, call.origin) });
    }
    case "POST /link":
      return json({ apps: running.deviceFeed.send({ link: wholeLink(call.body.link) }, call.origin) });
    case "POST /chat": {
      const path = String(call.body.path);
      const { rooms } = running.data().chat;
      const room = call.body.room as Record<string, unknown>;
      // The order of the spreads matters. A new room starts with no messages, an existing one
      // keeps its own, and the room given in the request replaces the old one as a whole instead
      // of being merged with it.
      rooms.set(path, { messages: [], ...rooms.get(path), room });
      return json({ apps: running.deviceFeed.send({ chat: path }, call.origin) });
    }
    default:
      return refuse(404, "GET /control lists what can be asked here.");
  }
}
