import { isUnsafeName } from "@/core/utils";

export type LinkValues = Record<string, string | undefined>;

/** Removes the fragment, which names a place on the page and doesn't matter for the screen. */
export const withoutFragment = (link: string): string => link.split("#", 1)[0];

/** The path of a link, without scheme and host. */
export const pathIn = (link: string): string =>
  withoutFragment(link)
    .split("?", 1)[0]
    .replace(/^([a-z][a-z\d+.-]*:)?\/\/[^/]*/i, "");

/** The query parameters of a link, without decoding them. */
export function getQueryParams(link: string): LinkValues {
  const query = withoutFragment(link).split("?")[1];
  if (!query) return {};
  const pairs = query.split("&").map((piece) => piece.split("=") as [string, string?]);
  return Object.fromEntries(
    pairs.filter(([name]) => !isUnsafeName(name)).map(([name, value]) => [name, value]),
  );
}
