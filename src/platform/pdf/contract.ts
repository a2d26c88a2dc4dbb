export interface PdfFault {
  message: string;
  trace: string;
}

export interface PdfViewProps {
  /** URL of the document, or a "file://" path on the device. */
  uri: string;
  /** The page at which the document opens, counted from 1. Later changes have no effect. */
  firstPage: number;
  background: string;
  onLoad(pages: number): void;
  /**
   * Called with the page that is being read. At the end of the document this is the last page, even if several small
   * pages are visible.
   */
  onPage(page: number, pages: number): void;
  onLink(address: string): void;
  onFault(fault: PdfFault): void;
}

export const MAX_ZOOM = 5;
/** Space between two pages in pixels, when the document isn't zoomed. */
export const GAP = 10;
