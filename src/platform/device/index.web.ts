import { useWindowDimensions } from "react-native";
import type { Device, UseWindowSize } from "./contract";

export type { Size } from "./contract";

const ID_KEY = "device-id";

// `crypto.randomUUID` is missing on pages that are served over plain HTTP from another machine.
function createUuid(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  bytes[6] = (bytes[6] & 0x0f) | 0x40;
  bytes[8] = (bytes[8] & 0x3f) | 0x80;
  const text = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  return text.replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-");
}

function keptId(): string {
  const id = localStorage.getItem(ID_KEY) ?? createUuid();
  localStorage.setItem(ID_KEY, id);
  return id;
}

/** The browser simulates an Android phone. */
export const device: Device = {
  isIos: false,
  isIpad: false,
  osRelease: "14",
  // If an element is too wide, for example just after a rotation, mobile browsers zoom out and report the larger size
  // as the size of the window. A layout based on that size would stay too wide.
  getWindowSize: () => {
    const { clientWidth: width, clientHeight: height } = document.documentElement;
    return { width, height };
  },
  getScreenSize: () => ({ width: window.screen.width, height: window.screen.height }),
  getUniqueId: async () => keptId(),
  createUuid,
  setImmersive: (isOn) => {
    const change = isOn
      ? document.documentElement.requestFullscreen?.()
      : document.fullscreenElement && document.exitFullscreen();
    // Browsers only allow a page to enter full screen just after the user has pressed something.
    Promise.resolve(change).catch(() => undefined);
  },
  setStatusBarHidden: () => undefined,
  setButtonsLight: () => undefined,
};

export const useWindowSize: UseWindowSize = () => {
  useWindowDimensions();
  return device.getWindowSize();
};
