import { Text } from "@/ui-mobile/text";
import { PanelFrame } from "./PanelFrame";

interface BasicErrorProps {
  errorMessage: string;
  title: string;
  goBack: () => unknown;
}

/** Shown if the learner can't play any lesson of the course, with the reason. */
export const PlayerBasicError = ({ errorMessage, title, goBack }: BasicErrorProps) => (
  <PanelFrame title={title} goBack={goBack}>
    <Text style={{ textAlign: "center" }}>{errorMessage}</Text>
  </PanelFrame>
);
