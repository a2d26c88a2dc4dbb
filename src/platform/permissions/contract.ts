export type PermissionKind = "camera" | "microphone" | "photos" | "notifications";

/**
 * denied: not held, but may be asked for; blocked: the system will not ask again, which only a request finds out for
 * sure; limited: held in part; unavailable: the device has no such right.
 */
export type PermissionState = "granted" | "denied" | "blocked" | "limited" | "unavailable";

export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionState>;
  request(kind: PermissionKind): Promise<PermissionState>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<void>;
}
