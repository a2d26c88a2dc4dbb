/** Root view for gestures, such as swiping the drawer open. */
export { GestureHandlerRootView as GestureRoot } from "react-native-gesture-handler";
