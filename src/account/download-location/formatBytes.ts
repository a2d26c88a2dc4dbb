const UNITS = ["Bytes", "KB", "MB", "GB", "TB", "PB", "EB", "ZB", "YB"];

/** Formats a size, for example as "1.5 GB". Zeros at the end of the decimals are left out. */
export function formatBytes(bytes: number | null | undefined, decimals = 2): string {
  if (!bytes) return "No Space";
  const unit = Math.floor(Math.log(bytes) / Math.log(1024));
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(0, decimals)))} ${UNITS[unit]}`;
}
