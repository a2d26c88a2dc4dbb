import { useCallback, useEffect, useRef, useState } from "react";
import type { PdfViewProps } from "./contract";
import { describeFault, type OpenDocument, openDocument } from "./document.web";
import { type Link, Page } from "./Page.web";
import { usePinch } from "./pinch.web";

export type { PdfFault, PdfViewProps } from "./contract";

const pageIn = (view: HTMLElement, number: number) =>
  view.querySelector<HTMLElement>(`[data-page="${number}"]`);

/** The page in the middle, or the last one where the view can't go on. */
function readPage(view: HTMLElement, pages: number): number {
  if (view.scrollTop + view.clientHeight >= view.scrollHeight - 2) return pages;
  const middle = view.scrollTop + view.clientHeight / 2;
  const all = [...view.querySelectorAll<HTMLElement>("[data-page]")];
  return Math.max(1, all.filter((page) => page.offsetTop <= middle).length);
}

/** The pages of a document below each other, which can be zoomed. */
export function PdfView(props: PdfViewProps) {
  const { uri, background } = props;
  const view = useRef<HTMLDivElement>(null);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const [document, setDocument] = useState<OpenDocument>();
  const [zoom, setZoom] = useState(1);
  const shown = useRef(0);
  usePinch(view, setZoom);

  useEffect(() => {
    let isOver = false;
    const { opened, close } = openDocument(uri);
    opened.then(
      (found) => !isOver && setDocument(found),
      (error) => !isOver && latest.current.onFault(describeFault(error, uri)),
    );
    return () => {
      isOver = true;
      setDocument(undefined);
      close();
    };
  }, [uri]);

  const pages = document?.pdf.numPages ?? 0;
  const tellPage = useCallback(() => {
    const page = view.current && pages ? readPage(view.current, pages) : 0;
    if (!page || page === shown.current) return;
    shown.current = page;
    latest.current.onPage(page, pages);
  }, [pages]);
  useEffect(() => {
    if (!view.current || !pages) return;
    latest.current.onLoad(pages);
    view.current.scrollTop = pageIn(view.current, latest.current.firstPage)?.offsetTop ?? 0;
    tellPage();
  }, [pages, tellPage]);

  const onLink = useCallback(
    async ({ url, goal }: Link) => {
      if (url) return latest.current.onLink(url);
      const place = typeof goal === "string" ? await document?.pdf.getDestination(goal) : goal;
      if (!place || !document || !view.current) return;
      const index = await document.pdf.getPageIndex(place[0] as never);
      pageIn(view.current, index + 1)?.scrollIntoView();
    },
    [document],
  );
  const numbers = Array.from({ length: pages }, (_, index) => index + 1);
  const frame = { "--zoom": 1, position: "absolute", inset: 0, overflow: "auto", background } as const;
  return (
    <div
      ref={view}
      data-pdf
      onScroll={tellPage}
      style={{ ...frame, containerType: "size", touchAction: "pan-x pan-y" }}
    >
      <div
        style={{
          display: "flex",
          flexDirection: "column",
          alignItems: "center",
          width: "max-content",
          minWidth: "100%",
        }}
      >
        {document &&
          numbers.map((number) => (
            <Page key={number} {...document} number={number} zoom={zoom} onLink={onLink} />
          ))}
      </div>
    </div>
  );
}
