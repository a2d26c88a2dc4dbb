export { AppUpdate } from "./AppUpdate";
export { BottomScreenActionBar } from "./BottomScreenActionBar";
export { CardBase, type CardBaseProps } from "./CardBase";
export { Container } from "./Container";
