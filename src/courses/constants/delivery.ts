import { BatchState as batchPages } from "@/core/enums";

// Values in the server's requests and responses about lessons, live classes and batches.

/** Root folders on the content host. A request for a signed URL contains the name of the file's root folder. */
export const CONTENT_ROOT_PATH = Object.freeze({
  LDRM: "ldrm",
  SDRM: "sdrm",
  RESOURCES: "resource",
  NO_DRM: "ndrm",
} as const);

/** What a signed URL is requested for. */
export const SIGNED_URL_REQUEST_CONTENT_TYPE = Object.freeze({ LESSON: 1, QUESTION: 2 } as const);

/** The school's own virtual rooms for live classes. `liveProviders` contains the external services. */
export const LIVE_CLASS_PROVIDERS = Object.freeze({ LIVE_WEBINAR: 11, SUPER_LIVE: 12 } as const);

export const LIVE_CLASS_STATUS = Object.freeze({
  UPCOMING: 1,
  LIVE: 2,
  COMPLETED: 3,
  CANCELLED: 4,
  EXPIRED: 5,
} as const);

/** Whether a meeting opens in this app or in the provider's own app. */
export const ZOOM_LIVE_CLASS_JOIN_MODE = Object.freeze({ INTEGRATED_ZOOM: 0, EXTERNAL_ZOOM: 1 } as const);

export const courseTypes = Object.freeze({ LESSON: "lesson" } as const);
export const achievementTypes = Object.freeze({ STREAKS: "streak" } as const);
export const contentTypes = Object.freeze({ VIDEO: "video" } as const);

export const topicStrength = Object.freeze({
  STRONG: 1,
  WEAK: 3,
  OPPORTUNITY: 4,
  THREAT: 5,
  INVALID: 100,
} as const);

/** Progress of a single file's download. */
export const downloadStatus = Object.freeze({ STARTED: 1, INPROGRESS: 2, SUCCESS: 3, FAILED: 4 } as const);

export const segmentStates = Object.freeze({
  INITIAL: 0,
  FETCH_SEGMENTS: 1,
  SET_SEGMENT: 2,
  REMOVE_SEGMENT: 3,
  FETCH_SEGMENT_BY_SLUG: 4,
  SET_GUEST_SEGMENT: 5,
} as const);

export const BatchState = Object.freeze({ ...batchPages, LEARNER_ACHIEVEMENTS: 5 } as const);

export const recentsBundleState = Object.freeze({ IDLE: 0, LOAD_RECENT_PRODUCTS: 1 } as const);
