import { Text } from "@/ui-mobile/text";
import { PanelFrame } from "./PanelFrame";

interface BasicErrorProps {
  errorMessage: string;
  title: string;
  goBack: () => unknown;
}

/** Why a course can't be played at all. */
export const PlayerBasicError = ({ errorMessage, title, goBack }: BasicErrorProps) => (
  <PanelFrame title={title} goBack={goBack}>
    <Text style={{ textAlign: "center" }}>{errorMessage}</Text>
  </PanelFrame>
);
