import { getCustomerConfig } from "@/core/config-state";
import { OS } from "@/core/constants";
import { isUnder } from "@/core/http";

type Value = string | number | null | undefined;

export interface PageLearner {
  userEmail?: Value;
  mobileNumber?: Value;
  userName?: Value;
  profilePic?: Value;
  authToken?: Value;
  userId?: Value;
  segmentId?: Value;
}

export const isSchoolPage = (url: string): boolean => isUnder(url, getCustomerConfig().WEB_URL);

const toText = (name: string, value: unknown) => `&${name}=${encodeURIComponent(String(value))}`;

function extend(query: string, learner: PageLearner, isDarkMode?: boolean | string | null): string {
  const present = Object.entries(learner).filter(([, value]) => value);
  const facts = { isDarkMode: isDarkMode ?? false, isUserAccessedFromNativeApp: true, deviceType: OS };
  return query + [...present, ...Object.entries(facts)].map(([name, value]) => toText(name, value)).join("");
}

/**
 * Adds parameters to the query string of a web page. They tell the page that it runs inside the app, and who the
 * learner is.
 */
export const setExtraParamsForNativeWebView = (
  query: string,
  userEmail?: Value,
  mobileNumber?: Value,
  userName?: Value,
  profilePic?: Value,
  authToken?: Value,
  userId?: Value,
  segmentId?: Value,
  isDarkMode?: boolean | string | null,
): string => {
  const learner = { userEmail, mobileNumber, userName, profilePic, authToken, userId, segmentId };
  return extend(query, learner, isDarkMode);
};

/** Returns the complete URL of a page that is shown in the app. Only the school's own pages get the sign-in token. */
export function getWebViewAddress(
  address: string,
  query: string,
  learner: PageLearner,
  isDarkMode?: boolean,
): string {
  const { authToken, ...known } = learner;
  const shared = isSchoolPage(address) ? learner : known;
  return `${address}?${extend(query, shared, isDarkMode).replace(/^&/, "")}`;
}
