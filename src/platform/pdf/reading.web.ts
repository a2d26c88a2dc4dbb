import { type RefObject, useEffect } from "react";
import type { PdfViewProps } from "./contract";

export const pageIn = (view: HTMLElement, number: number) =>
  view.querySelector<HTMLElement>(`[data-page="${number}"]`);

/** The page in the middle, or the last one where the view can't go on. */
function readPage(view: HTMLElement, pages: number): number {
  if (view.scrollTop + view.clientHeight >= view.scrollHeight - 2) return pages;
  const middle = view.scrollTop + view.clientHeight / 2;
  const all = [...view.querySelectorAll<HTMLElement>("[data-page]")];
  return Math.max(1, all.filter((page) => page.offsetTop <= middle).length);
}

/** Begins at the first page that is asked for, tells each page that is read, and keeps the place when the phone is turned. */
export function useReading(
  frame: RefObject<HTMLElement | null>,
  pages: number,
  latest: RefObject<PdfViewProps>,
): void {
  useEffect(() => {
    const view = frame.current;
    if (!view || !pages) return;
    let shown = 0;
    let place = 0;
    let width = view.clientWidth;
    const tellPage = () => {
      // Turned just now: where it stands by chance is nobody's page.
      if (view.clientWidth !== width) return;
      place = view.scrollTop / view.scrollHeight;
      const page = readPage(view, pages);
      if (page === shown) return;
      shown = page;
      latest.current.onPage(page, pages);
    };
    latest.current.onLoad(pages);
    view.scrollTop = pageIn(view, latest.current.firstPage)?.offsetTop ?? 0;
    tellPage();
    view.addEventListener("scroll", tellPage);
    const watcher = new ResizeObserver(() => {
      width = view.clientWidth;
      view.scrollTop = place * view.scrollHeight;
    });
    watcher.observe(view);
    return () => {
      view.removeEventListener("scroll", tellPage);
      watcher.disconnect();
    };
  }, [frame, pages, latest]);
}
