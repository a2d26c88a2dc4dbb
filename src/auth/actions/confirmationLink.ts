import { isOwnLink } from "@/navigation";

/** This machine itself has no certificate that a phone would accept. */
const LOOPBACK = /^http:\/\/(localhost|127\.\d+\.\d+\.\d+|\[::1\])(?=[:/?#]|$)/i;

/**
 * The address to request for a link from a confirmation mail: always encrypted. Null for anything that does not lead
 * to the platform or the school, because everybody can send the learner a link.
 */
export function confirmationAddress(link: string): string | null {
  const secured = link.replace(/^http:/i, "https:");
  if (!isOwnLink(secured) && !isOwnLink(link)) return null;
  return LOOPBACK.test(link) ? link : secured;
}
