export { EndIconButton } from "./EndIconButton";
export { FieldIconButton } from "./FieldIconButton";
export { Icon, type IconProps } from "./Icon";
export { IconButton } from "./IconButton";
export { StatusIcon, type StatusIconProps } from "./StatusIcon";
