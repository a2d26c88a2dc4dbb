const FILE = "file://";

/** Returns the URL of a stored file. Special characters in the path are escaped. */
export const toAddress = (path: string): string =>
  `${FILE}${path.split("/").map(encodeURIComponent).join("/")}`;

/** Returns the path of a file on the device, or undefined for a web address. */
export function toPath(address: string | undefined): string | undefined {
  if (!address?.startsWith(FILE)) return undefined;
  const path = address.slice(FILE.length);
  try {
    return decodeURIComponent(path);
  } catch {
    // Decoding has failed, because the path isn't escaped and contains a percent sign.
    return path;
  }
}
