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
 * Whether a gateway has handed the learner back. The page lies at the school's own address or at its place under the
 * platform's domain; a gateway's page that only names it, as the way back, is none.
 */
export function isStatusPage(address: string): boolean {
  const { WEB_URL } = getCustomerConfig();
  if (WEB_URL && isUnder(address, `${WEB_URL}${PATH}`)) return true;
  const page = hostOf(address);
  const domain = buildValues.CLASSROOM_DOMAIN;
  if (!page || !domain || page.protocol !== "https:" || !page.pathname.startsWith(PATH)) return false;
  return page.hostname === domain || page.hostname.endsWith(`.${domain}`);
}
