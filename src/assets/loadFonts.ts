import { FontDisplay, loadAsync } from "expo-font";
import { glyphMap } from "./fonts/glyphMap";

export const ICON_FONT = "icomoon";

/** Waits until icons can be drawn. Until then a browser leaves their place empty instead of showing boxes. */
export const loadIconFont = (): Promise<void> =>
  loadAsync({
    [ICON_FONT]: {
      uri: require("./fonts/icomoon.ttf"),
      display: FontDisplay.BLOCK,
      testString: String.fromCodePoint(glyphMap.home),
    },
  });

/** Texts show in the system's font until theirs is there. */
export const loadTextFonts = (): Promise<void> =>
  loadAsync({
    "DMSans-Regular": { uri: require("./fonts/DMSans-Regular.ttf"), display: FontDisplay.SWAP },
    "DMSans-Bold": { uri: require("./fonts/DMSans-Bold.ttf"), display: FontDisplay.SWAP },
  });
