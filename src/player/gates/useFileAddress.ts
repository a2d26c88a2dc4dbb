import { useEffect, useState } from "react";
import { files, toPath } from "@/platform/files";

/** Where a picture can be read, which lies on the web or on the device; nothing until that is known. */
export function useFileAddress(uri: string | undefined): string | undefined {
  const path = toPath(uri);
  const [found, setFound] = useState<{ path: string; address?: string }>();
  useEffect(() => {
    if (!path) return;
    // One that can't be found fails as a picture that can't be loaded.
    files.getAddress(path).then(
      (address) => setFound({ path, address }),
      () => setFound({ path, address: uri }),
    );
  }, [path, uri]);
  if (!path) return uri;
  return found?.path === path ? found.address : undefined;
}
