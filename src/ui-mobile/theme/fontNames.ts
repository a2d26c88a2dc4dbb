import { isAndroidDevice } from "./kitConstants";

/** The app's text fonts; each name is one font file, so weights are chosen by name, not by `fontWeight`. */
export const fontNames = Object.freeze(
  isAndroidDevice
    ? { regularFont: "DMSans-Regular", boldFont: "DMSans-Bold" }
    : { regularFont: "System", boldFont: "System" },
);
export type FontNames = typeof fontNames;
