export { Avatar, type AvatarProps } from "./Avatar";
export { Button, type ButtonProps } from "./Button";
export { Card, type CardProps } from "./Card";
export { getMappedStatus, getMappedStatusForSpinner, type KitStatus, type StatusInput } from "./status";
export { Text, type TextProps } from "./Text";
