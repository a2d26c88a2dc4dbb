/** Matches the names of members that contain secrets, messages to the helpdesk or e-mail addresses. */
const SECRET_NAME =
  /ticketData|^email$|token|password|passwd|pwd|secret|authori[sz]ation|credential|cookie|otp|signature|jwt|api_?key|access_?key/i;
const HIDDEN = "***";
const DEEPEST = 8;

/** Links contain secrets in their query, and confirmation links also in their path. */
const withoutLinkSecrets = (text: string) =>
  text
    .replace(/([?&])([^=&#\s]+)=([^&#\s]+)/g, (all, start: string, name: string) =>
      SECRET_NAME.test(name) ? `${start}${name}=${HIDDEN}` : all,
    )
    .replace(/(\/confirmations\/)[^/?#\s]+/g, `$1${HIDDEN}`);

/** Returns a copy for logs and reports. Values are hidden if their names match `SECRET_NAME`. */
export function redact(value: unknown, depth = 0): unknown {
  if (typeof value === "string") return withoutLinkSecrets(value);
  if (typeof value !== "object" || value === null) return value;
  if (depth === DEEPEST) return "...";
  if (Array.isArray(value)) return value.map((item) => redact(item, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      SECRET_NAME.test(name) && member ? HIDDEN : redact(member, depth + 1),
    ]),
  );
}

/** Returns a URL without its query, because signed URLs and links contain secrets there. */
export const withoutQuery = (url: string): string => url.split(/[?#]/, 1)[0];

/**
 * Returns the text of an error for the log. Objects attached to an `Error` are omitted, because they may contain
 * private data.
 */
export function describeError(error: unknown): string {
  if (error instanceof Error) return `${error.name}: ${error.message}`;
  if (typeof error === "object") return JSON.stringify(redact(error));
  return String(error);
}
