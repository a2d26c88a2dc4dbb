/** The page at which a strip has come to rest. */
export const pageAt = (offset: number, width: number) => Math.floor((offset + 1) / width);

/** Whether it rests on a page, and not under a finger between two. */
export const isOnPage = (offset: number, width: number) =>
  Math.abs(offset - Math.round(offset / width) * width) < 2;
