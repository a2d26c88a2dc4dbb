/*
 * Narrows the shared tooltip control to the props named in `PassedOn`, and gives three of them
 * defaults.
 */
import { Tooltip as ControlTooltip, type TooltipProps as ControlTooltipProps } from "@/ui-mobile/controls";

type PassedOn =
  | ("anchor" | "children" | "visible" | "onBackdropPress" | "placement" | "backdropStyle")
  | ("fullWidth" | "accessoryLeft" | "accessoryRight");

export type TooltipProps = Pick<ControlTooltipProps, PassedOn>;

/**
 * The defaults also replace an explicit `undefined`, which `Badge` passes for a `placement` that
 * its caller left out.
 */
export const Tooltip = ({
  visible = false,
  placement = "bottom",
  backdropStyle = {},
  ...rest
}: TooltipProps) => (
  <ControlTooltip {...rest} visible={visible} placement={placement} backdropStyle={backdropStyle} />
);
