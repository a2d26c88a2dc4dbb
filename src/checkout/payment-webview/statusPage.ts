import { getCustomerConfig } from "@/core/config";
import { isUnder } from "@/core/http";
import { buildValues } from "@/platform/build";

const PATH = "/learn/paymentStatusDisplay";

function hostOf(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/**
 * Whether the gateway has sent the learner back to the school's status page. The page is on the school's own domain
 * or on a subdomain of `CLASSROOM_DOMAIN`. A gateway's URL may contain the status page as a parameter, so the host
 * is checked.
 */
export function isStatusPage(address: string): boolean {
  const { WEB_URL } = getCustomerConfig();
  if (WEB_URL && isUnder(address, `${WEB_URL}${PATH}`)) return true;
  const page = hostOf(address);
  const domain = buildValues.CLASSROOM_DOMAIN;
  if (!page || !domain || page.protocol !== "https:" || !page.pathname.startsWith(PATH)) return false;
  return page.hostname === domain || page.hostname.endsWith(`.${domain}`);
}
