import type { ValueOf } from "./table";

/** State of a live class, which is read from the class's chat room. Until it has been read, the state is "Idle". */
export const liveStatus = Object.freeze({
  IDLE: "Idle",
  NOT_STARTED: "NotStarted",
  STARTED: "Started",
  COMPLETED: "Completed",
  INTERRUPTED: "Interrupted",
  STREAMING: "Streaming",
  TERMINATED: "Terminated",
} as const);
export type LiveStatus = ValueOf<typeof liveStatus>;

export const liveChatStatus = Object.freeze({
  ENABLED: "enabled",
  DISABLED: "disabled",
} as const);

/** State of signing in to the chat of a live class. */
export const liveDataQueryState = Object.freeze({
  IDLE: "idle",
  IN_PROGRESS: "inprogress",
  SUCCESS: "success",
  FAILED: "failed",
} as const);
export type LiveDataQueryState = ValueOf<typeof liveDataQueryState>;

/** Type of a live chat message. */
export const firebaseMessageType = Object.freeze({
  START: 1,
  MESSAGE: 2,
  JOIN: 3,
  LEFT: 4,
} as const);
