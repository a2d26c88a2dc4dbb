import { Card as ControlCard, type CardProps as ControlCardProps } from "@/ui-mobile/controls";
import { getMappedStatus, type StatusInput } from "./status";

type PassedOn = "children" | "header" | "footer" | "accent" | "appearance" | "style" | "disabled";

export interface CardProps extends Pick<ControlCardProps, PassedOn> {
  /** Without one the card shows no status colour. */
  status?: StatusInput;
  onPress?: () => unknown;
}

export const Card = ({ status, appearance, disabled = false, onPress, ...rest }: CardProps) => (
  <ControlCard
    {...rest}
    disabled={disabled}
    onPress={onPress && (() => onPress())}
    {...(status && { status: getMappedStatus(status) })}
    {...(appearance && { appearance })}
  />
);
