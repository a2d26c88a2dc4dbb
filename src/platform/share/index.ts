/*
 * Opens the native share dialog. Only a rejection gives false, so a dialog dismissed without an
 * error counts as true.
 */
import { Share } from "react-native";
import type { Sharing } from "./contract";

export const sharing: Sharing = {
  share: async (message, title) => {
    try {
      await Share.share({ message, title }, { dialogTitle: title });
      return true;
    } catch (error) {
      console.log("Sharing failed", String(error));
      return false;
    }
  },
};
