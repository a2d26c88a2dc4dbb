const FILE = "file://";

/** The address of a stored file: a name may hold characters that would end an address or change it. */
export const toAddress = (path: string): string =>
  `${FILE}${path.split("/").map(encodeURIComponent).join("/")}`;

/** The path of a file on the device; nothing for an address on the web. */
export function toPath(address: string | undefined): string | undefined {
  if (!address?.startsWith(FILE)) return undefined;
  const path = address.slice(FILE.length);
  try {
    return decodeURIComponent(path);
  } catch {
    // A path that was never escaped, with a percent sign of its own.
    return path;
  }
}
