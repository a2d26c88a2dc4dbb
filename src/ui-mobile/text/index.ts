export { Avatar } from "./Avatar";
export { Button } from "./Button";
export { Card } from "./Card";
export { getMappedStatus, getMappedStatusForSpinner, type KitStatus, type StatusInput } from "./status";
export { Text, type TextProps } from "./Text";
