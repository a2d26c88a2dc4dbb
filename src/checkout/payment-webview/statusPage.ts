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
 * Whether a URL is the school's page with the result of the payment, to which the gateway sends the learner.
 * Schools without their own domain have this page under `CLASSROOM_DOMAIN`. The host is checked, because a
 * URL of the gateway may contain the page's URL as a parameter.
 */
export function isStatusPage(address: string): boolean {
  const { WEB_URL } = getCustomerConfig();
  if (WEB_URL && isUnder(address, `${WEB_URL}${PATH}`)) return true;
  const page = hostOf(address);
  const domain = buildValues.CLASSROOM_DOMAIN;
  if (!page || !domain || page.protocol !== "https:" || !page.pathname.startsWith(PATH)) return false;
  return page.hostname === domain || page.hostname.endsWith(`.${domain}`);
}
