/** Values fixed when the app was built for its school. All are texts; readers convert them. */
export const buildValueNames = [
  "SCHOOL_ID",
  "NAME",
  "APP_REGISTERED_NAME",
  "IS_PELLUMO_APP",
  "has_managed_app",
  "APP_VERSION",
  "NATIVE_VERSION",
  "TIME_STAMP",
  "CODE_BUNDLE_ID",
  "APP_PACKAGE_NAME",
  "IOS_PACKAGE_NAME",
  "APP_STORE_URL",
  "IOS_APP_VERSION_IN_REVIEW",
  "IOS_SPLIT_SCREEN_ENABLED",
  "FETCH_TIME_INTERVAL",
  "Languages",
  "CURRENCY",
  "SCHOOL_LOGO",
  "WEB_URL",
  "DEEPLINK_DOMAIN",
  "TERMS_CONDITION",
  "PRIVACY_POLICY",
  "REFUND_POLICY",
  "SUPPORT_EMAIL",
  "SUPPORT_MOBILE",
  "MOBILE_NO",
  "WHATSAPP_NUMBER",
  "TAGLINE",
  "ABOUT",
  "FEATURE_GRAPGICS_LOGO", // a switch: the logo stands on the school's picture
  "GPLUS_LINK",
  "LINKEDIN_LINK",
  "FACBOOK_LINK",
  "INSTAGRAM_LINK",
  "YOUTUBE_LINK",
  "IS_WHITELABELED", // a switch: the platform's logo shows nowhere
  "IS_WHATSAPPCHAT_ENABLED",
  "IS_FB_LOGIN_ENABLED",
  "GPLUS_WEB_CLIENT_ID",
  "FB_APP_ID",
  "FB_CLIENT_TOKEN", // without these two, phones have no button for Facebook: its kit would end the app
  "AUTHENTICATION_TYPES",
  "IS_QR_SCANNER_ENABLED",
  "SHOW_FULL_WIDTH_IMAGE_IN_TEST",
  "SHOW_INVOICES",
  "SHOW_TSERIES_ANAYTICS",
  "HERO_HEADER",
  "TOP_NAV_BAR_BRAND_NAME",
  "IS_DARK_THEME",
  "primaryColor",
  "onPrimaryColor",
  "secondaryColor",
  "onSecondaryColor",
  "paletteOne",
  "paletteTwo",
  "paletteThree",
  "paletteFour",
  "IS_DEBUG_LOG_ENABLED",
  "IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID",
  "MEETING_KEY_PIECE", // six characters each, with which the platform enciphers passwords of live classes
  "MEETING_VECTOR_PIECE",
  "STH_CONTENT_HOSTS", // further hosts of lessons, parted by blanks: links to others leave an article
  "SUPPORT_FORM_PORTAL_ID", // the account and the form with which schools take technical issues
  "SUPPORT_FORM_ID",
  "LEARNING_RECORD_STORES", // JSON: `endpoint` and `auth` by school id, or for all under "default"
] as const;

/** Addresses of the platform's services. */
export const serviceHostNames = [
  "API_BASE_URL",
  "CDN_API_URL",
  "CDN_BASE_URL",
  "CDN_SESSION_URL",
  "CDNV6_BASE_URL",
  "THUMBNAIL_CDN_BASE_URL",
  "PRE_SIGNED_URL",
  "ISSUE_REPORTS_URL",
  "NEWSFEED_BASE_URL",
  "TAVO_EVENTS",
  "PLAY_TIME_EVENTS", // takes what learners played of courses with limited play time
  "SCRIPTS_BASE_URL", // serves the scripts that typeset formulas
  "ZELQUO_URL",
  "WEBSOCKET_URL",
  "PROBE_URL",
  "GITHUB_API_URL", // the public one unless a test stands in for it, as is the next
  "FACEBOOK_GRAPH_URL",
  "USER_ASSETS_STORAGE_HOST",
  "USER_ASSETS_CDN_HOST",
  "ASSETS_STORAGE_HOST",
  "ASSETS_CDN_HOST",
  "ASSETS_BUCKET_URL",
  "ASSET_LOCATIONS", // beginnings of the addresses that the image proxy accepts, parted by blanks
  "IMAGE_PROXY_URL",
  "CLASSROOM_DOMAIN", // where schools without a domain of their own have their pages
  "USER_NAME_MAIL_DOMAIN", // stands in the address of accounts that have a user name instead
  "YOUTUBE_PICTURES_URL", // still pictures and pages of hosted films: the public ones unless a test stands in for them
  "VIMEO_URL",
  "YOUTUBE_URL",
  "DEVICE_FEED_URL", // tells an app in a browser of push messages and links, where a test wants to send some
  "PACKAGE_VALUES_URL", // keeps what learners did in a lesson's package
  "LIVE_CHAT_URL", // plays the service of live classes' rooms for an app in a browser
  "SUPPORT_FORM_SCRIPT_URL", // draws that form
  "CCAVENUE_URL", // the host of a gateway that is sent a form
  "MERGE_ANSWERS_BASE_URL", // puts all answers of an attempt into one file, for the schools named next
  "MERGE_ANSWERS_SCHOOL_IDS", // parted by blanks; the code knows them, too
  "PELLUMO_DOMAIN", // where the app for many institutes has its pages
] as const;

export type BuildValueName = (typeof buildValueNames)[number] | (typeof serviceHostNames)[number];
export type BuildValues = { readonly [K in BuildValueName]?: string };

/** The school's configuration that came with the build, as the platform sent it then. */
export type LoadSchoolRecord = () => Promise<unknown>;
