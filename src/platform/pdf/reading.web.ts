import { type RefObject, useEffect } from "react";
import type { PdfViewProps } from "./contract";

export const pageIn = (view: HTMLElement, number: number) =>
  view.querySelector<HTMLElement>(`[data-page="${number}"]`);

/** Returns the page in the middle of the view, or the last page if the view is scrolled to its end. */
function readPage(view: HTMLElement, pages: number): number {
  if (view.scrollTop + view.clientHeight >= view.scrollHeight - 2) return pages;
  const middle = view.scrollTop + view.clientHeight / 2;
  const all = [...view.querySelectorAll<HTMLElement>("[data-page]")];
  return Math.max(1, all.filter((page) => page.offsetTop <= middle).length);
}

/**
 * Scrolls to the page at which the document opens, reports the page that is being read, and restores the scroll
 * position after a rotation.
 */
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
      // If the width has just changed, the scroll offset doesn't tell which page is being read.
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
