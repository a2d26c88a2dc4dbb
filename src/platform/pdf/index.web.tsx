/*
 * Renders a document in the browser as a column of pages inside one scrolling element. An effect
 * opens the document for the current `uri` and keeps it in state, and its page count then lets
 * `useReading` report loading and the page being read. `usePinch` resizes the content at once
 * through a CSS variable, while the `zoom` state, which the pages receive, follows only when the
 * gesture has settled. Callbacks go through the `latest` ref, so new ones don't reopen the
 * document.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import type { PdfViewProps } from "./contract";
import { describeFault, type OpenDocument, openDocument } from "./document.web";
import { type Link, Page } from "./Page.web";
import { usePinch } from "./pinch.web";
import { pageIn, useReading } from "./reading.web";

export type { PdfFault, PdfViewProps } from "./contract";

/** Shows the pages of a document below each other, with zoom. */
export function PdfView(props: PdfViewProps) {
  const { uri, background } = props;
  const view = useRef<HTMLDivElement>(null);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const [document, setDocument] = useState<OpenDocument>();
  const [zoom, setZoom] = useState(1);
  usePinch(view, setZoom);

  useEffect(() => {
    // Set by the cleanup, so that a result that arrives after `uri` has changed or the view is
    // gone is dropped.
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
  useReading(view, pages, latest);

  const onLink = useCallback(
    async ({ url, goal }: Link) => {
      if (url) return latest.current.onLink(url);
      const place = typeof goal === "string" ? await document?.pdf.getDestination(goal) : goal;
      if (!place || !document || !view.current) return;
      // The index counts from 0 and pages count from 1, so index 4 scrolls to page 5.
      const index = await document.pdf.getPageIndex(place[0] as never);
      pageIn(view.current, index + 1)?.scrollIntoView();
    },
    [document],
  );
  const numbers = Array.from({ length: pages }, (_, index) => index + 1);
  // `--zoom` is 1 in every render. React therefore sees no change and leaves the value that
  // `usePinch` has set on the element.
  const frame = { "--zoom": 1, position: "absolute", inset: 0, overflow: "auto", background } as const;
  return (
    <div ref={view} data-pdf style={{ ...frame, containerType: "size", touchAction: "pan-x pan-y" }}>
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
