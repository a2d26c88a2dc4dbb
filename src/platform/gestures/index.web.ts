/** In browsers, the drawer uses the browser's own touch events, so a plain view is enough. */
export { View as GestureRoot } from "react-native";
