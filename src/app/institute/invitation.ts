import { getQueryParamsValue } from "@/core/utils";
import { getExchangeToken } from "@/navigation";

/** The parameters of the app store's install referrer, by name. */
export type Referral = Readonly<Record<string, string | undefined>>;

/** The institute to connect to, and optionally a token that signs the learner in there. */
export interface Invitation {
  schoolId: number | null;
  /**
   * A function, because the token is only read from links to the institute's own websites. The app knows
   * these websites after it has connected to the institute.
   */
  getToken: () => string | null;
}

/**
 * Reads an institute's code, which is the institute's id. Returns null for an invalid code, such as "0". With the id 0,
 * the app would load the school that it was built for.
 */
export function readCode(text?: string | null): number | null {
  if (!text || !/^\d+$/.test(text)) return null;
  const id = Number(text);
  return id > 0 && Number.isSafeInteger(id) ? id : null;
}

/** Reads the invitation from a link or from the text of a QR code. */
export const invitationIn = (link: string): Invitation => ({
  schoolId: readCode(getQueryParamsValue("school_id", link)),
  getToken: () => getExchangeToken(link),
});

/**
 * Combines the invitations in the launch link and in the install referrer. If both name an institute, or both contain a
 * token, the one in the launch link is used.
 */
export function invitationAtStart(link: string | null, referral: Referral): Invitation {
  const invited = invitationIn(link ?? "");
  return {
    schoolId: invited.schoolId ?? readCode(referral.schoolId),
    getToken: () => invited.getToken() || referral.exchangeToken || null,
  };
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Parses the install referrer, which has the format of a URL's query. */
export function parseQueryString(text?: string | null): Referral {
  const pieces = (text || "").split("&").map((piece) => {
    const end = piece.includes("=") ? piece.indexOf("=") : piece.length;
    return [decode(piece.slice(0, end)), decode(piece.slice(end + 1))] as const;
  });
  return Object.fromEntries(pieces);
}
