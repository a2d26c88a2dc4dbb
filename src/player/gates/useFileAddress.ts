import { useEffect, useState } from "react";
import { files, toPath } from "@/platform/files";

/** URL with which a picture from the web or from the device can be shown. Undefined until the URL is known. */
export function useFileAddress(uri: string | undefined): string | undefined {
  const path = toPath(uri);
  const [found, setFound] = useState<{ path: string; address?: string }>();
  useEffect(() => {
    if (!path) return;
    // If the file can't be found, the original URL is used, and the picture fails to load.
    files.getAddress(path).then(
      (address) => setFound({ path, address }),
      () => setFound({ path, address: uri }),
    );
  }, [path, uri]);
  if (!path) return uri;
  return found?.path === path ? found.address : undefined;
}
