/** A browser's own events serve the drawer there. */
export { View as GestureRoot } from "react-native";
