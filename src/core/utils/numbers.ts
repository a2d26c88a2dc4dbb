/**
 * Reads a number and rounds it, halves away from zero, by the exact stored value (1.005 is below
 * its half). Null when the value is missing.
 */
export function parseStringToFloat(value: number | string | null | undefined, digits = 2): number | null {
  if (value === null || value === undefined) return null;
  return Number(Number.parseFloat(String(value)).toFixed(digits));
}

const STEP = 1024;
const UNITS = ["KB", "MB", "GB", "TB"];

/** "1.5 MB", or "1.5" without its unit. Below 1024 the unit always stands: "1023 Bytes". */
export function convertBytesToSize(bytes: number, withUnit = false): string {
  if (!bytes) return "";
  if (bytes < STEP) return `${bytes} Bytes`;
  let size = bytes / STEP;
  let unit = 0;
  while (size >= STEP && unit < UNITS.length - 1) {
    size /= STEP;
    unit += 1;
  }
  return withUnit ? `${size.toFixed(1)} ${UNITS[unit]}` : size.toFixed(1);
}

const ALL_UNITS = ["Bytes", ...UNITS, "PB", "EB", "ZB", "YB"];

/** "1.5 KB", "1 KB": as short as two decimals allow. */
export function convertBytesToReadableFormat(bytes: number | null | undefined): string {
  if (!bytes || bytes < 0) return "";
  const unit = Math.min(Math.max(0, Math.floor(Math.log(bytes) / Math.log(STEP))), ALL_UNITS.length - 1);
  return `${parseStringToFloat(bytes / STEP ** unit)} ${ALL_UNITS[unit]}`;
}

/** Megabytes as the storage screens count them: of 1,024,000 bytes. */
export const byteToMbConverter = (bytes: number): number => bytes / 1024 / 1000;

/** The whole amount of one instalment; the instalment plan's own total wins over the price. */
export function getInstallmentAmount(
  total: number | null | undefined,
  installmentTotal: number | null | undefined,
  count: number,
): number | null {
  const amount = installmentTotal || total;
  return amount ? Math.floor(amount / count) : null;
}

/** A place or a count with a leading zero below 10. */
export const twoDigits = (count: number): string => String(count).padStart(2, "0");
