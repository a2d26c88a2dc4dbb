export interface JoinAddress {
  /** What follows the host, piece by piece. */
  pieces: string[];
  /** Without "?"; empty when there is none. */
  query: string;
}

/** The parts of a class's join address. */
export function readJoinAddress(address: string): JoinAddress {
  const [place, query = ""] = address.split("?");
  const path = place.replace(/^.*?https?:\/\/[^/]*/i, "");
  return { pieces: path.split("/").filter(Boolean), query };
}

/** The classroom's page of a webinar. Nothing when the address names no class. */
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

/** What the page of a class in the school's room is told, after its own query. */
export function roomQueryOf({ query }: JoinAddress, visitor: Visitor): string {
  const { sharedIsUserLoggedIn, sharedUserProfilePhoto, sharedWaterMarkMsg, sharedWaterMarkStatus } = visitor;
  const told = { sharedIsUserLoggedIn, sharedUserProfilePhoto, sharedWaterMarkMsg, sharedWaterMarkStatus };
  const pairs = Object.entries(told).map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return [query, ...pairs].filter(Boolean).join("&");
}
