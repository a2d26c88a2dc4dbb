export interface JoinAddress {
  /** Segments of the path. */
  pieces: string[];
  /** Query string without "?". Empty if there is none. */
  query: string;
}

export function readJoinAddress(address: string): JoinAddress {
  const [place, query = ""] = address.split("?");
  const path = place.replace(/^.*?https?:\/\/[^/]*/i, "");
  return { pieces: path.split("/").filter(Boolean), query };
}

/** Path of the webinar's page on the school's website. Undefined if the URL doesn't contain the id of a lesson. */
export function webinarPathOf({ pieces }: JoinAddress): string | undefined {
  const [, , course, lesson] = pieces;
  return lesson && `/learn/live-webinar/${course}/${lesson}`;
}

export interface Visitor {
  sharedIsUserLoggedIn: boolean;
  sharedUserProfilePhoto: string | null;
  sharedWaterMarkMsg: string | null;
  sharedWaterMarkStatus: boolean;
}

/** Query string for the page of a class: the query string of its URL, followed by data about the learner. */
export function roomQueryOf({ query }: JoinAddress, visitor: Visitor): string {
  const { sharedIsUserLoggedIn, sharedUserProfilePhoto, sharedWaterMarkMsg, sharedWaterMarkStatus } = visitor;
  const told = { sharedIsUserLoggedIn, sharedUserProfilePhoto, sharedWaterMarkMsg, sharedWaterMarkStatus };
  const pairs = Object.entries(told).map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return [query, ...pairs].filter(Boolean).join("&");
}
