import { isOwnLink } from "@/navigation";

/** Matches links to a server on this device. Such a server has no valid certificate, so these links keep HTTP. */
const LOOPBACK = /^http:\/\/(localhost|127\.\d+\.\d+\.\d+|\[::1\])(?=[:/?#]|$)/i;

/**
 * Returns the URL to request for a confirmation link, with HTTPS unless the server is on this device. Returns
 * null if the link doesn't lead to the school's own servers, because anybody can send the learner a link.
 */
export function confirmationAddress(link: string): string | null {
  const secured = link.replace(/^http:/i, "https:");
  if (!isOwnLink(secured) && !isOwnLink(link)) return null;
  return LOOPBACK.test(link) ? link : secured;
}
