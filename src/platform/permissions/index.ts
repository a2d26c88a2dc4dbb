/*
 * Checks and requests the phone's permissions through Expo's modules. `loadRight` imports the
 * module for a kind when it is needed and gives its two functions a common form, and `read` turns
 * their answers into one state. Only `request` can return "blocked", because `check` first passes
 * its answer through `mayBeAskedFor`.
 */
import { Linking } from "react-native";
import type { PermissionKind, PermissionState, Permissions } from "./contract";

export type { PermissionKind, PermissionState } from "./contract";

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  /**
   * Where this is missing, `read` decides by the other two fields alone.
   */
  accessPrivileges?: string;
}
interface Right {
  check(): Promise<Answer>;
  request(): Promise<Answer>;
}

const loadRight: Record<PermissionKind, () => Promise<Right>> = {
  camera: async () => {
    const { Camera } = await import("expo-camera");
    return { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync };
  },
  microphone: async () => {
    const { Camera } = await import("expo-camera");
    return { check: Camera.getMicrophonePermissionsAsync, request: Camera.requestMicrophonePermissionsAsync };
  },
  photos: async () => {
    const picker = await import("expo-image-picker");
    return {
      check: () => picker.getMediaLibraryPermissionsAsync(),
      request: () => picker.requestMediaLibraryPermissionsAsync(),
    };
  },
  notifications: async () => {
    const notifications = await import("expo-notifications");
    return {
      check: () => notifications.getPermissionsAsync(),
      request: () => notifications.requestPermissionsAsync(),
    };
  },
};

function read({ granted, canAskAgain, accessPrivileges }: Answer): PermissionState {
  // Must come before the test of `granted`, because partial access can also count as granted and
  // would then be reported as full.
  if (accessPrivileges === "limited") return "limited";
  if (granted) return "granted";
  // For `granted: false, canAskAgain: false`, `request` returns "blocked" and `check` returns
  // "denied".
  return canAskAgain ? "denied" : "blocked";
}

/**
 * If the learner has granted a permission "only this time", or has closed its dialog, Android wrongly reports that the
 * permission can't be requested again.
 */
const mayBeAskedFor = (answer: Answer): Answer => ({ ...answer, canAskAgain: true });

export const permissions: Permissions = {
  check: async (kind) => read(mayBeAskedFor(await (await loadRight[kind]()).check())),
  request: async (kind) => read(await (await loadRight[kind]()).request()),
  openSettings: () => Linking.openSettings(),
};
