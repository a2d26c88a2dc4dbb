const MS_IN_HOUR = 3_600_000;

/**
 * A stored value with its version and time, so that readers can reject entries that an older release wrote or that have
 * expired.
 */
export interface PersistEnvelope {
  data: unknown;
  version?: number;
  ts: number;
}

export const wrap = (data: unknown, version: number | undefined, now: number): string =>
  JSON.stringify({ data, version, ts: now } satisfies PersistEnvelope);

/** Throws if the text isn't a stored entry. */
export function unwrap(text: string): PersistEnvelope {
  const envelope: unknown = JSON.parse(text);
  if (typeof envelope !== "object" || envelope === null) throw new Error("not a stored record");
  return envelope as PersistEnvelope;
}

/**
 * Whether a stored entry has the wanted version and hasn't expired. With a maximum age of 0, entries never expire. An
 * entry with a time in the future counts as fresh.
 */
export function isValid(
  { version, ts }: PersistEnvelope,
  wanted: number | undefined,
  maxAgeInHrs = 0,
  now = Date.now(),
) {
  const isTooOld = maxAgeInHrs !== 0 && (now - ts) / MS_IN_HOUR > maxAgeInHrs;
  return version === wanted && !isTooOld;
}
