import { useEffect, useState } from "react";
import { updateBandwidthData } from "../../core";

const PATIENCE_MS = 10_000;

/** Records the bandwidth of the picture's download, or 0 if the download takes too long. */
export function useLoadTime() {
  const [openedAt] = useState(Date.now);
  const [timer] = useState<{ id?: ReturnType<typeof setTimeout> }>({});
  const end = () => clearTimeout(timer.id);
  useEffect(() => {
    timer.id = setTimeout(() => updateBandwidthData(0), PATIENCE_MS);
    return () => clearTimeout(timer.id);
  }, [timer]);
  return {
    end,
    note(bytes: number) {
      const seconds = (Date.now() - openedAt) / 1000;
      if (bytes > 0) updateBandwidthData(seconds > 0 ? (bytes * 8) / 1e6 / seconds : 0);
      end();
    },
  };
}
