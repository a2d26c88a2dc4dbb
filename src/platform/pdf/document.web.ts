import type { PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { files, toPath } from "../files";
import type { PdfFault } from "./contract";

/** A document and the aspect ratio of its first page, which most other pages share. */
export interface OpenDocument {
  pdf: PDFDocumentProxy;
  ratio: number;
}

function addressOf(uri: string) {
  const path = toPath(uri);
  return path ? files.getAddress(path) : uri;
}

/** Loads a document in parts. Closing it cancels the pending requests. */
export function openDocument(uri: string) {
  let close = () => {};
  const open = async (): Promise<OpenDocument> => {
    // The default build of this library only runs in the newest browsers.
    const library = await import("pdfjs-dist/legacy/build/pdf.mjs");
    const folder = `/pdf/${library.version}`;
    library.GlobalWorkerOptions.workerSrc = `${folder}/worker.mjs`;
    const task = library.getDocument({
      url: await addressOf(uri),
      cMapUrl: `${folder}/cmaps/`,
      iccUrl: `${folder}/iccs/`,
      standardFontDataUrl: `${folder}/standard_fonts/`,
      wasmUrl: `${folder}/wasm/`,
      isEvalSupported: false,
    });
    close = () => void task.destroy();
    const pdf = await task.promise;
    const { width, height } = (await pdf.getPage(1)).getViewport({ scale: 1 });
    return { pdf, ratio: width / height };
  };
  return { opened: open(), close: () => close() };
}

/** Converts an error to the format of the phone's PDF view. */
export function describeFault(error: Error, uri: string): PdfFault {
  const address = uri.split("?")[0];
  const words: Record<string, string> = {
    PasswordException: "Password required or incorrect password.",
    InvalidPDFException: "File not in PDF format or corrupted",
    ResponseException: `DownloadFailed:${address}`,
    UnknownErrorException: `Failed to connect to ${address}`,
  };
  return { message: words[error.name] ?? error.message, trace: error.name };
}
