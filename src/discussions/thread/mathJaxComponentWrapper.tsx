/*
 * Supplies components with store data and file functions through two extra props. The data comes
 * from a hook, so a wrapped component renders again when the selected values change, while the
 * functions stay the same object.
 */
import type { ComponentType } from "react";
import { downloadAttachments, isAttachmentDownloaded, openDocuments } from "@/core/files";
import { useStore } from "@/core/store";
import { chooseFileAndUpload } from "@/core/upload";
import { getFileNameFromUrl } from "@/core/utils";

const mathJaxCallbacks = {
  isAttachmentDownloaded,
  downloadAttachments,
  openDocuments,
  chooseFileAndUpload,
  getFileNameFromUrl,
};

const useMathJaxData = () =>
  useStore(
    "selectUrlToken",
    "selectSharedAuthToken",
    "selectHideKeyBoardTimeStamp",
    "selectTestId",
    "selectUserSelectedDownloadDir",
  );

/**
 * Derived from the hook and the object above, so a selector or function added there appears here
 * too.
 */
export interface MathJaxProps {
  mathJaxData: ReturnType<typeof useMathJaxData>;
  mathJaxCallbacks: typeof mathJaxCallbacks;
}

/** Passes a component the data and the file functions that it needs to show texts with formulas and attachments. */
export function mathJaxComponentWrapper<Props extends object>(View: ComponentType<Props & MathJaxProps>) {
  // Call the wrapper outside of rendering. Each call creates a new component type, and React would
  // remount the whole subtree if that happened during a render. The two added props come last and
  // replace props of the same name.
  const MathJaxComponentAdapter = (props: Props) => (
    <View {...props} mathJaxData={useMathJaxData()} mathJaxCallbacks={mathJaxCallbacks} />
  );
  return MathJaxComponentAdapter;
}
