/**
 * Parses a number and rounds it, halves away from zero. The exact binary value counts: 1.005 is stored as slightly
 * less, so it is rounded down. Returns null if the value is missing.
 */
export function parseStringToFloat(value: number | string | null | undefined, digits = 2): number | null {
  if (value === null || value === undefined) return null;
  return Number(Number.parseFloat(String(value)).toFixed(digits));
}

const STEP = 1024;
const UNITS = ["KB", "MB", "GB", "TB"];

/**
 * Formats a size as "1.5 MB" if `withUnit` is true, and as "1.5" otherwise. Sizes below 1024 bytes always have a unit:
 * "1023 Bytes".
 */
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

/** Formats a file size like "1.5 KB" or "1 KB", with at most two decimals. */
export function convertBytesToReadableFormat(bytes: number | null | undefined): string {
  if (!bytes || bytes < 0) return "";
  const unit = Math.min(Math.max(0, Math.floor(Math.log(bytes) / Math.log(STEP))), ALL_UNITS.length - 1);
  return `${parseStringToFloat(bytes / STEP ** unit)} ${ALL_UNITS[unit]}`;
}

/** Megabytes for the storage screens, which count 1,024,000 bytes as one megabyte. */
export const byteToMbConverter = (bytes: number): number => bytes / 1024 / 1000;

/**
 * The amount of one instalment, rounded down. If the instalment plan has a total of its own, that total is divided
 * instead of `total`.
 */
export function getInstallmentAmount(
  total: number | null | undefined,
  installmentTotal: number | null | undefined,
  count: number,
): number | null {
  const amount = installmentTotal || total;
  return amount ? Math.floor(amount / count) : null;
}

export const twoDigits = (count: number): string => String(count).padStart(2, "0");
