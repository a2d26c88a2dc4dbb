import { useEffect, useRef } from "react";
import { badStatus } from "./badStatus";
import type { VideoProps } from "./contract";

const PATIENCE_MS = 5000;
const refusals = [403, 404, 410];

/**
 * The library repeats refused requests like those that got lost, 30 times in over two minutes. So the server is asked
 * once about a film that doesn't begin. The manifest of a live film may come late.
 */
export function useRefusal({ uri, isLive, onError }: VideoProps, hasBegun: () => boolean): void {
  const report = useRef(onError);
  useEffect(() => {
    report.current = onError;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each film
  useEffect(() => {
    if (isLive || !uri.startsWith("http")) return;
    const request = new AbortController();
    const ask = async () => {
      if (hasBegun()) return;
      const { signal } = request;
      const { status } = await fetch(uri, { headers: { Range: "bytes=0-0" }, signal });
      if (refusals.includes(status) && !signal.aborted && !hasBegun()) report.current?.(badStatus(status));
      // Some servers send the whole film.
      request.abort();
    };
    const timer = setTimeout(() => ask().catch(() => undefined), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [uri]);
}
