export { Images } from "@/assets";
export { Colors } from "./colors";
export { Fonts } from "./fonts";
