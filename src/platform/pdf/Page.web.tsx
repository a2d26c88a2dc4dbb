import type { PDFDocumentProxy, PDFPageProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { type CSSProperties, memo, useEffect, useRef, useState } from "react";
import { GAP } from "./contract";

/** Maximum size of a rendered page. Browsers reject larger canvases or leave them blank. */
const MOST_PIXELS = 16_000_000;

export interface Link {
  style: CSSProperties;
  url?: string;
  /** A destination within the document. */
  goal?: string | unknown[];
}

async function linksOf(page: PDFPageProxy): Promise<Link[]> {
  const viewport = page.getViewport({ scale: 1 });
  const annotations = await page.getAnnotations();
  const links = annotations.filter(({ subtype, url, dest }) => subtype === "Link" && (url || dest));
  return links.map(({ rect, url, dest }) => {
    const [x1, y1, x2, y2] = viewport.convertToViewportRectangle(rect);
    const share = (part: number, whole: number) => `${(part / whole) * 100}%`;
    const style = {
      position: "absolute",
      overflow: "hidden",
      color: "transparent",
      left: share(Math.min(x1, x2), viewport.width),
      top: share(Math.min(y1, y2), viewport.height),
      width: share(Math.abs(x2 - x1), viewport.width),
      height: share(Math.abs(y2 - y1), viewport.height),
    } as const;
    return { style, url, goal: dest };
  });
}

/** Renders a page at the resolution of the screen. The previous image stays until the new one is ready. */
function drawPage(page: PDFPageProxy, holder: HTMLElement): () => void {
  const { width, height } = page.getViewport({ scale: 1 });
  const wanted = (holder.clientWidth * devicePixelRatio) / width;
  const scale = Math.min(wanted, Math.sqrt(MOST_PIXELS / (width * height)));
  const viewport = page.getViewport({ scale });
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(viewport.width);
  canvas.height = Math.round(viewport.height);
  canvas.style.cssText = "display:block;width:100%;height:100%";
  const task = page.render({ canvas, viewport });
  // The promise also rejects if the task is cancelled.
  task.promise.then(
    () => holder.replaceChildren(canvas),
    () => undefined,
  );
  return () => task.cancel();
}

/** Whether the page is on the screen or close to it. Other pages aren't rendered. */
function useIsNear() {
  const holder = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);
  useEffect(() => {
    const element = holder.current;
    if (!element) return;
    const root = element.closest("[data-pdf]");
    const watcher = new IntersectionObserver(([entry]) => setNear(entry.isIntersecting), {
      root,
      rootMargin: "100%",
    });
    watcher.observe(element);
    return () => watcher.disconnect();
  }, []);
  return { holder, isNear };
}

interface PageProps {
  pdf: PDFDocumentProxy;
  number: number;
  /** Aspect ratio of the document's first page. It is used until the size of this page is known. */
  ratio: number;
  zoom: number;
  onLink: (link: Link) => void;
}

export const Page = memo(function Page({ pdf, number, ratio, zoom, onLink }: PageProps) {
  const { holder, isNear } = useIsNear();
  const [page, setPage] = useState<{ drawn: PDFPageProxy; links: Link[]; ratio: number }>();
  useEffect(() => {
    if (!isNear || page) return;
    let isOver = false;
    const read = async () => {
      const drawn = await pdf.getPage(number);
      const { width, height } = drawn.getViewport({ scale: 1 });
      const links = await linksOf(drawn);
      if (!isOver) setPage({ drawn, links, ratio: width / height });
    };
    // The document may have been closed in the meantime.
    read().catch(() => undefined);
    return () => {
      isOver = true;
    };
  }, [isNear, page, pdf, number]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is rendered again when the zoom changes
  useEffect(() => {
    const element = holder.current;
    if (!page || !element) return;
    if (isNear) return drawPage(page.drawn, element);
    element.replaceChildren();
  }, [isNear, page, zoom]);

  const shape = page?.ratio ?? ratio;
  const width = `calc(min(100cqw, 100cqh * ${shape}) * var(--zoom))`;
  const margin = `0 0 calc(${GAP}px * var(--zoom))`;
  return (
    <div
      data-page={number}
      style={{ position: "relative", width, aspectRatio: shape, margin, background: "#fff", flexShrink: 0 }}
    >
      <div ref={holder} style={{ width: "100%", height: "100%" }} />
      {page?.links.map((link, index) => (
        <a
          // biome-ignore lint/suspicious/noArrayIndexKey: the order of a page's links never changes
          key={index}
          href={link.url ?? "#"}
          style={link.style}
          onClick={(event) => {
            event.preventDefault();
            onLink(link);
          }}
        >
          {link.url ?? "Go to page"}
        </a>
      ))}
    </div>
  );
});
