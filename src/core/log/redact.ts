/** Secrets, what a learner writes to the helpdesk, and the address that they have typed. */
const SECRET_NAME =
  /ticketData|^email$|token|password|passwd|pwd|secret|authori[sz]ation|credential|cookie|otp|signature|jwt|api_?key|access_?key/i;
const HIDDEN = "***";
const DEEPEST = 8;

/** Links carry secrets in their query, and those that confirm an address in their path. */
const withoutLinkSecrets = (text: string) =>
  text
    .replace(/([?&])([^=&#\s]+)=([^&#\s]+)/g, (all, start: string, name: string) =>
      SECRET_NAME.test(name) ? `${start}${name}=${HIDDEN}` : all,
    )
    .replace(/(\/confirmations\/)[^/?#\s]+/g, `$1${HIDDEN}`);

/** A copy that may be written to logs and reports: the values of members whose names tell of secrets are hidden. */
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

/** An address without its query, where signed addresses and links carry their secrets. */
export const withoutQuery = (url: string): string => url.split(/[?#]/, 1)[0];

/** What may be written of an error: its text, never the records hanging on it. */
export function describeError(error: unknown): string {
  if (error instanceof Error) return `${error.name}: ${error.message}`;
  if (typeof error === "object") return JSON.stringify(redact(error));
  return String(error);
}
