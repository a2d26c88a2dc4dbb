import { useEffect, useRef, useState } from "react";
import type { StorageType } from "@/core/constants";
import { attachmentDownloadingState as states } from "@/core/enums";
import { cancelDownloads, downloadAttachments, isAttachmentDownloaded, openDocuments } from "@/core/files";
import { getFileNameFromUrl } from "@/core/utils";

interface StoredFile {
  address: string | null | undefined;
  /** Finds the stored file if there is no address. */
  fileName?: string;
  kind: StorageType;
  /** Id of the lesson, course or post to which the file belongs. It is the name of the file's folder. */
  folder: number;
  /** Download folder that the learner has chosen. Null for the app's own folder. */
  baseDir: string | null;
}

const atStart = { state: states.UNKNOWN as number, progress: 0, path: "" };

/** A file that is downloaded once, and then opened from the device's storage. */
export function useStoredFile({ address, fileName, kind, folder, baseDir }: StoredFile) {
  const [file, setFile] = useState(atStart);
  const running = useRef(0);
  const isCancelled = useRef(false);
  const change = (changes: Partial<typeof atStart>) => setFile((last) => ({ ...last, ...changes }));
  const name = getFileNameFromUrl(address) ?? fileName;

  useEffect(() => {
    let isAsking = true;
    const found = name ? isAttachmentDownloaded(kind, name, folder).catch(() => null) : Promise.resolve(null);
    void found.then((path) => {
      const state = path ? states.DOWNLOADED : states.NOT_DOWNLOADED;
      // If a download has started while the app was looking for the stored file, the state of the download is kept.
      if (isAsking)
        setFile((last) => (last.state === states.UNKNOWN ? { ...last, state, path: path ?? "" } : last));
    });
    return () => {
      isAsking = false;
    };
  }, [name, kind, folder]);

  const fetchFile = async () => {
    change({ state: states.IN_QUEUE, progress: 0 });
    isCancelled.current = false;
    running.current = 0;
    running.current = await downloadAttachments(
      address ?? "",
      baseDir,
      kind,
      folder,
      (progress) => change({ state: states.IN_PROGRESS, progress }),
      (path) => change({ state: states.DOWNLOADED, path }),
      () => change({ state: states.FAILED }),
    );
    if (isCancelled.current) void cancelDownloads(running.current);
  };

  return {
    ...file,
    /** Downloads the file, or opens it if it is already stored. */
    use() {
      if (file.state === states.DOWNLOADED) void openDocuments(file.path);
      else if (file.state === states.NOT_DOWNLOADED || file.state === states.FAILED) void fetchFile();
    },
    /** Also cancels a download that hasn't received any data yet, because the server may never respond. */
    cancel() {
      if (file.state !== states.IN_QUEUE && file.state !== states.IN_PROGRESS) return;
      // A download that has no id yet is cancelled as soon as it gets one.
      isCancelled.current = true;
      void cancelDownloads(running.current);
    },
  };
}
