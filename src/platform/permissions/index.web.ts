import { exposeControls } from "../simulated-device";
import type { PermissionKind, PermissionState, Permissions } from "./contract";

export type { PermissionKind, PermissionState } from "./contract";

const controls = exposeControls("permissions", { states: {}, settingsOpened: 0 });

const stateOf = { granted: "granted", prompt: "denied", denied: "blocked" } as const;
const captured: Partial<Record<PermissionKind, MediaStreamConstraints>> = {
  camera: { video: true },
  microphone: { audio: true },
};

async function check(kind: PermissionKind): Promise<PermissionState> {
  // Files are chosen in the browser's own dialog, which needs no permission.
  if (kind === "photos") return "granted";
  try {
    const status = await navigator.permissions.query({ name: kind });
    return stateOf[status.state];
  } catch {
    // Some browsers can't report this state, but the permission can be requested.
    return "denied";
  }
}

async function request(kind: PermissionKind): Promise<PermissionState> {
  const constraints = captured[kind];
  if (!constraints) return check(kind);
  // `mediaDevices` is missing on pages that are served over plain HTTP from another machine.
  if (!navigator.mediaDevices) return "unavailable";
  try {
    const stream = await navigator.mediaDevices.getUserMedia(constraints);
    for (const track of stream.getTracks()) track.stop();
    return "granted";
  } catch (error) {
    return (error as Error).name === "NotFoundError" ? "unavailable" : "blocked";
  }
}

export const permissions: Permissions = {
  check: async (kind) => controls.states[kind] ?? check(kind),
  request: async (kind) => controls.states[kind] ?? request(kind),
  openSettings: async () => {
    controls.settingsOpened += 1;
  },
};
