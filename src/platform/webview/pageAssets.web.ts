/**
 * Fetches a file from the root of the site's own origin, as text.
 */
export const readPageAsset = (name: string): Promise<string> =>
  fetch(`/${name}`).then((response) => response.text());
