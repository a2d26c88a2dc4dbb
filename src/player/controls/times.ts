const twoDigits = (part: number) => String(part).padStart(2, "0");

/** Formats seconds as "05:07", or from one hour on as "01:02:05". */
export function toHHMMSS(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds || 0));
  const [hours, minutes] = [Math.floor(whole / 3600), Math.floor(whole / 60) % 60];
  return [...(hours ? [hours] : []), minutes, whole % 60].map(twoDigits).join(":");
}
