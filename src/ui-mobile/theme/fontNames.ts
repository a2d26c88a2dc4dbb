import { isAndroidDevice } from "./kitConstants";

/** The app's text fonts. Each name refers to one font file, so the weight is selected by name, not by `fontWeight`. */
export const fontNames = Object.freeze(
  isAndroidDevice
    ? { regularFont: "DMSans-Regular", boldFont: "DMSans-Bold" }
    : { regularFont: "System", boldFont: "System" },
);
export type FontNames = typeof fontNames;
