import { useEffect, useState } from "react";
import { files } from "@/platform/files";

const FILE = "file://";

/** Where a picture can be read: on the platform with the lesson's signature, or on the device. */
export function useFileAddress(uri: string, query: string): string | undefined {
  const isFile = uri.startsWith(FILE);
  const [found, setFound] = useState<string>();
  useEffect(() => {
    if (!isFile) return;
    // One that can't be found fails as a picture that can't be loaded.
    files.getAddress(decodeURIComponent(uri.slice(FILE.length))).then(setFound, () => setFound(uri));
  }, [uri, isFile]);
  if (isFile) return found;
  return query ? `${uri}?${query}` : uri;
}
