const UNITS = ["Bytes", "KB", "MB", "GB", "TB", "PB", "EB", "ZB", "YB"];

/** "1.5 GB", as short as the decimals allow. */
export function formatBytes(bytes: number | null | undefined, decimals = 2): string {
  if (!bytes) return "No Space";
  const unit = Math.floor(Math.log(bytes) / Math.log(1024));
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(0, decimals)))} ${UNITS[unit]}`;
}
