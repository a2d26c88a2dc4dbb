/** Converts a time like "12", "3:07" or "1:02:03" to seconds. Returns 0 if it has more than three fields. */
export function convertTimeStringToSeconds(time: string): number {
  const fields = time ? time.split(":") : [];
  return fields.length > 3
    ? 0
    : fields.reduce((seconds, field) => seconds * 60 + Number.parseInt(field, 10), 0);
}

/** Formats "5:07" as "00:05:07". */
export function formatTimeStringToHHMMSS(time: string): string {
  const fields = time.split(":");
  const missing = Array(Math.max(0, 3 - fields.length)).fill("0");
  return [...missing, ...fields].map((field) => field.padStart(2, "0")).join(":");
}
