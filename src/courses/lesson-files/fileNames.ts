type FileName = string | null | undefined;

const lastDot = (name: FileName) => (name?.trim() ? name.lastIndexOf(".") : -1);

/** The name without its extension. A name that only has a dot at its start, such as ".pdf", is returned unchanged. */
export function getFileNameWithOutExtn(name: FileName): string | undefined {
  if (!name?.trim()) return undefined;
  return lastDot(name) > 0 ? name.slice(0, lastDot(name)) : name;
}

/** The text after the last dot, in lower case. */
export const getExtnFromFileName = (name: FileName): string | undefined =>
  lastDot(name) > 0 ? name?.slice(lastDot(name) + 1).toLowerCase() : undefined;

export interface NameParts {
  stem: string;
  extension: string;
}

/** Splits a file name at its last dot. Returns undefined if either part is missing. */
export function splitFileName(name: FileName): NameParts | undefined {
  const stem = getFileNameWithOutExtn(name);
  const extension = getExtnFromFileName(name);
  return stem?.trim() && extension?.trim() ? { stem, extension } : undefined;
}
