/*
 * Takes a request to its reply in three stages: find the route, identify the learner, call the
 * route's handler. The order matters because the route carries the token rule that identify
 * applies. A failure in either of the first two stages ends with a refusal, so the handler does
 * not run.
 */
import { findAccount } from "../account/data";
import { readToken } from "../account/tokens";
import type { School } from "../school";
import { type Reply, refuse } from "./reply";
import { type Body, type Call, findRoute, type Route, type TokenRule } from "./routes";
import type { ServiceName, Settings } from "./services";

export interface Question {
  service: ServiceName;
  path: string;
  method: string;
  query: URLSearchParams;
  headers: Call["headers"];
  raw: Buffer;
  body: unknown;
  settings: Settings;
}

const isRecord = (value: unknown): value is Body =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const bearer = (headers: Call["headers"]) =>
  String(headers.authorization ?? headers.tavoauthorization ?? "").replace(/^Bearer /, "");

/** Identifies the learner by the session token. An invalid token is rejected, unless the route ignores tokens. */
function identify(school: School, rule: TokenRule, headers: Call["headers"], now: number) {
  const token = bearer(headers);
  if (rule === "none" || (!token && rule === "optional")) return {};
  const claims = token ? readToken(school.accounts, token, now) : undefined;
  const learner = claims && findAccount(school.accounts, claims.sub);
  return learner
    ? { learner, token }
    : refuse(401, "The sign-in token is missing, has run out or was refused.");
}

export async function answer(routes: Route[], school: School, question: Question): Promise<Reply> {
  const found = findRoute(routes, question.service, question.method, question.path);
  if (!found) return refuse(404, `${question.method} ${question.path} is not part of this school.`);
  // One shifted time serves both the token check and the handler. With clockAhead at 3600000, both
  // see a clock one hour ahead of the real one.
  const now = Date.now() + school.clockAhead;
  const who = identify(school, found.route.token, question.headers, now);
  // identify returns either a refusal or the learner's data, and the status field tells them
  // apart, so the learner's data must not gain a field of that name.
  if ("status" in who) return who;
  const given = question.body;
  // Handlers can read fields of body without a check, as a list, text or null becomes an empty
  // object. The unchanged value remains available as given.
  const body = isRecord(given) ? given : {};
  return found.route.answer({ ...question, ...who, body, given, params: found.params, school, now });
}
