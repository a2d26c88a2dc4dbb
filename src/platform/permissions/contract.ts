export type PermissionKind = "camera" | "microphone" | "photos" | "notifications";

/**
 * denied: not granted, but can be requested.
 * blocked: the system won't ask the learner again. Only `request` reports this state reliably.
 * limited: partly granted.
 * unavailable: the device has no camera or microphone, or the browser gives no access to it.
 */
export type PermissionState = "granted" | "denied" | "blocked" | "limited" | "unavailable";

export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionState>;
  request(kind: PermissionKind): Promise<PermissionState>;
  openSettings(): Promise<void>;
}
