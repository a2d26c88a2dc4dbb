import { Text } from "@/ui-mobile/text";
import { PanelFrame } from "./PanelFrame";

interface BasicErrorProps {
  errorMessage: string;
  title: string;
  goBack: () => unknown;
}

/** Shown if the whole course can't be played. */
export const PlayerBasicError = ({ errorMessage, title, goBack }: BasicErrorProps) => (
  <PanelFrame title={title} goBack={goBack}>
    <Text style={{ textAlign: "center" }}>{errorMessage}</Text>
  </PanelFrame>
);
