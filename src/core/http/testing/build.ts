const contract = jest.requireActual("@/platform/build/contract");

/** Replaces the build's values in tests. Each service has its own host. */
export const testBuild = {
  ...contract,
  buildValues: {
    SCHOOL_ID: "7",
    API_BASE_URL: "https://api.test",
    CDN_API_URL: "https://cdn-api.test",
    CDN_SESSION_URL: "https://session.test",
    NEWSFEED_BASE_URL: "https://feed.test",
    TAVO_EVENTS: "https://events.test",
    PLAY_TIME_EVENTS: "https://play-time.test",
    PRE_SIGNED_URL: "https://signer.test/sign",
    PROBE_URL: "https://probe.test/",
  },
};
