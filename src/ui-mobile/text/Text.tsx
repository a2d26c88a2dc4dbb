import { Text as ControlText, type TextProps as ControlTextProps } from "@/ui-mobile/controls";
import { getMappedStatus, type StatusInput } from "./status";

export interface TextProps extends Omit<ControlTextProps, "status"> {
  status?: StatusInput;
}

export const Text = ({ status, appearance, ...rest }: TextProps) => (
  <ControlText
    {...rest}
    status={status ? getMappedStatus(status) : "basic"}
    appearance={appearance || "default"}
  />
);
