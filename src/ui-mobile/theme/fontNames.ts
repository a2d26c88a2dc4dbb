import { isAndroidDevice } from "./kitConstants";

/**
 * On iOS, `fontWeight` selects the weight. On Android and in browsers, each weight has its own font.
 * `isAndroidDevice` is also true in browsers.
 */
export const fontNames = Object.freeze(
  isAndroidDevice
    ? { regularFont: "DMSans-Regular", boldFont: "DMSans-Bold" }
    : { regularFont: "System", boldFont: "System" },
);
export type FontNames = typeof fontNames;
