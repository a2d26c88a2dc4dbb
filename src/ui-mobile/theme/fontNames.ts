import { isAndroidDevice } from "./kitConstants";

/**
 * On iOS, `fontWeight` selects the weight. On Android and in browsers, where `isAndroidDevice` is true, too,
 * each weight has its own font.
 */
export const fontNames = Object.freeze(
  isAndroidDevice
    ? { regularFont: "DMSans-Regular", boldFont: "DMSans-Bold" }
    : { regularFont: "System", boldFont: "System" },
);
export type FontNames = typeof fontNames;
