import { Text as ControlText, type TextProps as ControlTextProps } from "@/ui-mobile/controls";
import { getMappedStatus, type StatusInput } from "./status";

export interface TextProps extends Omit<ControlTextProps, "status"> {
  status?: StatusInput;
}

/** Called, not drawn: a screen has hundreds of texts, and each would be two components deep. */
export const Text = ({ status, appearance, ...rest }: TextProps) =>
  ControlText({
    ...rest,
    status: status ? getMappedStatus(status) : "basic",
    appearance: appearance || "default",
  });
