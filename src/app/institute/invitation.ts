import { getQueryParamsValue } from "@/core/utils";
import { getExchangeToken } from "@/navigation";

/** What the app store said of the installation, by name. */
export type Referral = Readonly<Record<string, string | undefined>>;

/** An institute to connect to, and perhaps a token with which the learner is signed in there. */
export interface Invitation {
  schoolId: number | null;
  /** Asked for after the institute is connected: only then it is known which sites are the institute's own. */
  getToken: () => string | null;
}

/** The institute's code is its id. Anything else names no institute, and must not stand for the build's own school. */
export function readCode(text?: string | null): number | null {
  if (!text || !/^\d+$/.test(text)) return null;
  const id = Number(text);
  return id > 0 && Number.isSafeInteger(id) ? id : null;
}

/** What a link or the text of a QR code asks for. */
export const invitationIn = (link: string): Invitation => ({
  schoolId: readCode(getQueryParamsValue("school_id", link)),
  getToken: () => getExchangeToken(link),
});

/** The launch link goes before the store's referral, for the institute and for the token alike. */
export function invitationAtStart(link: string | null, referral: Referral): Invitation {
  const invited = invitationIn(link ?? "");
  return {
    schoolId: invited.schoolId ?? readCode(referral.schoolId),
    getToken: () => invited.getToken() || referral.exchangeToken || null,
  };
}

/** A badly encoded piece stays as it is written. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The store's referrer text, which is written like the query of an address. */
export function parseQueryString(text?: string | null): Referral {
  const pieces = (text || "").split("&").map((piece) => {
    const end = piece.includes("=") ? piece.indexOf("=") : piece.length;
    return [decode(piece.slice(0, end)), decode(piece.slice(end + 1))] as const;
  });
  return Object.fromEntries(pieces);
}
