/** Index of the slide at a scroll offset. */
export const pageAt = (offset: number, width: number) => Math.floor((offset + 1) / width);

/** Whether the scroll offset is at a slide, and not between two slides. */
export const isOnPage = (offset: number, width: number) =>
  Math.abs(offset - Math.round(offset / width) * width) < 2;
