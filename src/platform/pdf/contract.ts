export interface PdfFault {
  message: string;
  trace: string;
}

export interface PdfViewProps {
  /** Of a document on the web, or a "file://" path on the device. */
  uri: string;
  /** Where it opens, from 1; later changes don't move it. */
  firstPage: number;
  background: string;
  onLoad(pages: number): void;
  /** The page that somebody reads. At the document's end it is the last one, also where several low pages are in view. */
  onPage(page: number, pages: number): void;
  onLink(address: string): void;
  onFault(fault: PdfFault): void;
}

export const MAX_ZOOM = 5;
/** Between two pages, at the document's own size. */
export const GAP = 10;
