import { useRef } from "react";
import type { FileChooseTypes } from "@/core/enums";
import { FileChooser } from "@/ui-mobile/states";
import type { PageHost } from "./pageHost";
import { uploadAnswer } from "./uploads";

interface PageFileChooserProps {
  host: PageHost;
  isOpen: boolean;
  onClose: () => void;
}

/** A sheet for choosing where the file for an answer comes from. The file picker opens after the sheet has closed. */
export function PageFileChooser({ host, isOpen, onClose }: PageFileChooserProps) {
  const source = useRef<FileChooseTypes>(undefined);
  const startUpload = () => {
    if (source.current) uploadAnswer(host, source.current);
    source.current = undefined;
  };
  return (
    <FileChooser
      shouldShowFileChooser={isOpen}
      onFileChooserClose={onClose}
      onFileChooseModeSelected={(chosen: FileChooseTypes) => {
        source.current = chosen;
        onClose();
      }}
      onModalCompletelyHidden={startUpload}
    />
  );
}
