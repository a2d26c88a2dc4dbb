const DOMAINS = ["youtube.com", "youtu.be"];

export const isHostedVideo = (address: string): boolean => DOMAINS.some((domain) => address.includes(domain));

/** Returns the video id from a link: its "v" parameter or, without one, its last path segment. */
export function getYoutubeVideoId(link: string): string {
  const [path, query = ""] = link.split("?");
  const ids = query
    .split("&")
    .map((piece) => piece.split("="))
    .filter((parts) => parts.length === 2 && parts[0].trim().toLowerCase() === "v")
    .map(([, id]) => id.trim());
  return ids.at(-1) || (path.split("/").at(-1) ?? "").trim();
}
