import { isOwnLink } from "@/navigation";

/** A server on the same machine has no valid certificate, so its links stay on HTTP. */
const LOOPBACK = /^http:\/\/(localhost|127\.\d+\.\d+\.\d+|\[::1\])(?=[:/?#]|$)/i;

/**
 * The URL to request for a confirmation link, always with HTTPS. Null if the link doesn't belong to the
 * platform or the school, because anybody can send the learner a link.
 */
export function confirmationAddress(link: string): string | null {
  const secured = link.replace(/^http:/i, "https:");
  if (!isOwnLink(secured) && !isOwnLink(link)) return null;
  return LOOPBACK.test(link) ? link : secured;
}
