import { useEffect, useRef } from "react";
import { badStatus } from "./badStatus";
import type { VideoProps } from "./contract";

const PATIENCE_MS = 5000;
const refusals = [403, 404, 410];

/**
 * If a server refuses a request, the library retries it as often as after a lost connection: 30 times in over two
 * minutes. So if a video doesn't start, its server is asked once for the status. Live videos aren't checked, because
 * their manifest may only become available after a while.
 */
export function useRefusal({ uri, isLive, onError }: VideoProps, hasBegun: () => boolean): void {
  const report = useRef(onError);
  useEffect(() => {
    report.current = onError;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the server is asked once per video
  useEffect(() => {
    if (isLive || !uri.startsWith("http")) return;
    const request = new AbortController();
    const ask = async () => {
      if (hasBegun()) return;
      const { signal } = request;
      const { status } = await fetch(uri, { headers: { Range: "bytes=0-0" }, signal });
      if (refusals.includes(status) && !signal.aborted && !hasBegun()) report.current?.(badStatus(status));
      // Some servers ignore the `Range` header and send the whole video, so the request is aborted.
      request.abort();
    };
    const timer = setTimeout(() => ask().catch(() => undefined), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [uri]);
}
