/**
 * This server simulates all hosts of the real school, each under its own base path. No base path may be the beginning
 * of another base path, because the app recognises a service by the beginning of the URL.
 */
export const services = {
  api: "/api",
  session: "/session",
  reads: "/reads",
  feed: "/feed",
  collector: "/collector",
  playtime: "/playtime",
  signer: "/signer",
  files: "/files",
  probe: "/probe",
  site: "/site",
  media: "/media",
  tavoro: "/tavoro",
  stream: "/stream",
  thumbnails: "/thumbnails",
  scripts: "/scripts",
  reports: "/reports",
  chat: "/chat",
  github: "/github",
  facebook: "/facebook",
  forms: "/forms",
  gateway: "/gateway",
  values: "/values",
  youtube: "/youtube",
  stills: "/stills",
  vimeo: "/vimeo",
  control: "/control",
} as const;

export type ServiceName = keyof typeof services;

/** The build settings with which the app connects to this school. */
export const settingsFor = (origin: string) => ({
  SCHOOL_ID: "7",
  SHOW_INVOICES: "true",
  API_BASE_URL: origin + services.api,
  CDN_API_URL: origin + services.reads,
  CDN_SESSION_URL: origin + services.session,
  TAVO_EVENTS: origin + services.collector,
  PLAY_TIME_EVENTS: origin + services.playtime,
  NEWSFEED_BASE_URL: origin + services.feed,
  PRE_SIGNED_URL: origin + services.signer,
  PROBE_URL: origin + services.probe,
  CDN_BASE_URL: origin + services.media,
  ASSETS_BUCKET_URL: origin + services.tavoro,
  CDNV6_BASE_URL: origin + services.stream,
  THUMBNAIL_CDN_BASE_URL: origin + services.thumbnails,
  SCRIPTS_BASE_URL: origin + services.scripts,
  ISSUE_REPORTS_URL: origin + services.reports,
  LIVE_CHAT_URL: origin + services.chat,
  WEB_URL: origin + services.site,
  YOUTUBE_URL: origin + services.youtube,
  YOUTUBE_PICTURES_URL: origin + services.stills,
  VIMEO_URL: origin + services.vimeo,
  SUPPORT_FORM_SCRIPT_URL: `${origin}${services.forms}/embed/v2.js`,
  SUPPORT_FORM_PORTAL_ID: "7001",
  SUPPORT_FORM_ID: "technical-issue",
  CCAVENUE_URL: origin + services.gateway,
  GITHUB_API_URL: origin + services.github,
  FACEBOOK_GRAPH_URL: origin + services.facebook,
  IS_FB_LOGIN_ENABLED: "1",
  USER_NAME_MAIL_DOMAIN: "names.lumen.school",
  PACKAGE_VALUES_URL: origin + services.values,
  LEARNING_RECORD_STORES: JSON.stringify({
    default: { endpoint: `${origin}${services.media}/data/xAPI/`, auth: "Basic bGVhZjptb3Nz" },
  }),
  MEETING_KEY_PIECE: "lecter",
  MEETING_VECTOR_PIECE: "podium",
  DEVICE_FEED_URL: `${origin}${services.control}/device`,
  DEEPLINK_DOMAIN: new URL(origin).host,
});

export type Settings = ReturnType<typeof settingsFor>;

export function findService(pathname: string): { service: ServiceName; path: string } | undefined {
  const [, base] = pathname.split("/");
  const service = (Object.keys(services) as ServiceName[]).find((name) => services[name] === `/${base}`);
  return service && { service, path: pathname.slice(services[service].length) || "/" };
}

/**
 * URLs in the school's data begin with a placeholder for the host. This function replaces the placeholders with the
 * server's URLs.
 */
export const fillAddresses = (text: string, settings: Settings) =>
  text.replace(/\{\{(WEB_URL|CDN_BASE_URL|API_BASE_URL)\}\}/g, (_, name: keyof Settings) => settings[name]);
