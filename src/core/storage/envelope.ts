const MS_IN_HOUR = 3_600_000;

/** How a value lies in the store, so that a reader can refuse what an older release wrote or what is too old. */
export interface PersistEnvelope {
  data: unknown;
  version?: number;
  ts: number;
}

export const wrap = (data: unknown, version: number | undefined, now: number): string =>
  JSON.stringify({ data, version, ts: now } satisfies PersistEnvelope);

/** Throws when the text is no envelope. */
export function unwrap(text: string): PersistEnvelope {
  const envelope: unknown = JSON.parse(text);
  if (typeof envelope !== "object" || envelope === null) throw new Error("not a stored record");
  return envelope as PersistEnvelope;
}

/** A maximum age of 0 never expires an entry; one written in the future counts as fresh. */
export function isValid(
  { version, ts }: PersistEnvelope,
  wanted: number | undefined,
  maxAgeInHrs = 0,
  now = Date.now(),
) {
  const isTooOld = maxAgeInHrs !== 0 && (now - ts) / MS_IN_HOUR > maxAgeInHrs;
  return version === wanted && !isTooOld;
}
