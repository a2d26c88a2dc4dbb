/** What gestures of the whole screen, such as pulling out the drawer, need around the app. */
export { GestureHandlerRootView as GestureRoot } from "react-native-gesture-handler";
