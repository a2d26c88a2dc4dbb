import type { Account } from "../account/data";
import type { School } from "../school";
import type { Reply } from "./reply";
import type { ServiceName, Settings } from "./services";

export type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE";

/**
 * Whether a route requires a session token. An `optional` route accepts requests without a token, but rejects an
 * invalid token.
 */
export type TokenRule = "required" | "optional" | "none";

export type Body = Record<string, unknown>;

export interface Call {
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | string[] | undefined>;
  /** The parsed body if it is an object, otherwise an empty object. */
  body: Body;
  /** The parsed body, even if it isn't an object. */
  given: unknown;
  raw: Buffer;
  school: School;
  settings: Settings;
  now: number;
  learner?: Account;
  token?: string;
}

/** A request to a route that requires a session. */
export type LearnerCall = Call & { learner: Account; token: string };

export interface Route {
  services: ServiceName[];
  method: Method;
  path: string;
  token: TokenRule;
  answer: (call: Call) => Reply | Promise<Reply>;
}

type Answer = Route["answer"];
type Services = ServiceName | ServiceName[];

export const open = (services: Services, method: Method, path: string, answer: Answer): Route => ({
  services: [services].flat(),
  method,
  path,
  token: "none",
  answer,
});

export const forAll = (method: Method, path: string, answer: Answer, services: Services = "api"): Route => ({
  ...open(services, method, path, answer),
  token: "optional",
});

export const forLearners = (
  method: Method,
  path: string,
  answer: (call: LearnerCall) => Reply | Promise<Reply>,
): Route => ({ ...open("api", method, path, answer as Answer), token: "required" });

const segments = (path: string) => path.split("/").filter(Boolean);

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Returns the parameters (":name") of a path pattern, or undefined if the path doesn't match. "*" matches the rest of
 * the path.
 */
export function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = segments(pattern);
  const given = segments(path);
  const rest =
    wanted.at(-1) === "*"
      ? given
          .slice(wanted.length - 1)
          .map(decode)
          .join("/")
      : undefined;
  if (rest === undefined ? wanted.length !== given.length : given.length < wanted.length - 1)
    return undefined;
  const params: Record<string, string> = rest === undefined ? {} : { rest };
  for (const [index, part] of wanted.entries()) {
    if (part === "*") break;
    if (part.startsWith(":")) params[part.slice(1)] = decode(given[index]);
    else if (part !== given[index]) return undefined;
  }
  return params;
}

export function findRoute(routes: Route[], service: ServiceName, method: string, path: string) {
  const wanted = method === "HEAD" ? "GET" : method;
  for (const route of routes) {
    if (route.method !== wanted || !route.services.includes(service)) continue;
    const params = matchPath(route.path, path);
    if (params) return { route, params };
  }
  return undefined;
}
