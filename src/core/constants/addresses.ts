import { buildValues } from "@/platform/build";

const apiBase = buildValues.API_BASE_URL ?? "";

/** Base URLs of the server's services, from the build settings. */
export const urls = Object.freeze({
  API_BASE_URL: apiBase,
  CDN_API_URL: buildValues.CDN_API_URL ?? "",
  CDN_BASE_URL: buildValues.CDN_BASE_URL ?? "",
  CDN_SESSION_URL: buildValues.CDN_SESSION_URL ?? "",
  CDNV6_BASE_URL: buildValues.CDNV6_BASE_URL ?? "",
  THUMBNAIL_CDN_BASE_URL: buildValues.THUMBNAIL_CDN_BASE_URL ?? "",
  PRE_SIGNED_URL: buildValues.PRE_SIGNED_URL ?? "",
  CONTENT_UPLOAD_URL: `${apiBase}/tavoro/signed_url`,
  ISSUE_REPORTS_URL: buildValues.ISSUE_REPORTS_URL ?? "",
  NEWSFEED_BASE_URL: buildValues.NEWSFEED_BASE_URL ?? "",
  SCRIPTS_BASE_URL: buildValues.SCRIPTS_BASE_URL ?? "",
  TAVO_EVENTS: buildValues.TAVO_EVENTS ?? "",
  PLAY_TIME_EVENTS: buildValues.PLAY_TIME_EVENTS ?? "",
  ZELQUO_URL: buildValues.ZELQUO_URL ?? "",
  WEBSOCKET_URL: buildValues.WEBSOCKET_URL ?? "",
  YOUTUBE_URL: buildValues.YOUTUBE_URL ?? "https://www.youtube.com",
});

export const SCHOOL_CONFIG_URL = `${apiBase}/config/school_config`;

interface AddressSource {
  use_test_environments?: unknown;
}
let readConfiguration = (): AddressSource => ({});

/**
 * The configuration module calls this function, so that this file can read the configuration. Importing the
 * configuration module would create a circular dependency.
 */
export const setAddressSource = (read: () => AddressSource) => {
  readConfiguration = read;
};

const unlessTesting = (address: string) =>
  readConfiguration().use_test_environments ? urls.API_BASE_URL : address;

/** Base URL for API reads that the CDN serves. */
export const GET_CDN_API_URL = () => unlessTesting(urls.CDN_API_URL);
/** Base URL of the service for the viewer's location and user properties. */
export const GET_CDN_HEADERS_API_URL = () => unlessTesting(urls.CDN_SESSION_URL);

/** Endpoints of the store bundles in `core/app-state`. */
export const API_URLS = Object.freeze({
  APP_CONFIG: `${apiBase}/learner/v8/app_versions/`,
  RATING_URL: `${apiBase}/learner/v4/appstore_reviews`,
  get USER_AND_LOCATION_URL() {
    return `${GET_CDN_HEADERS_API_URL()}/learner/v1/user_properties/fetch_properties`;
  },
  get SESSION_LOCATION_URL() {
    return `${GET_CDN_HEADERS_API_URL()}/learner/v1/user_location/getLocation`;
  },
});

/** URL of an app in the Play Store, without the package name at its end. */
export const googleAppStorePrefix = "https://play.google.com/store/apps/details?id=";
