import { Text } from "@/ui-mobile/text";
import type { SlideProps } from "../core";

/** Before an own live stream has been opened. */
export const LiveStatusControl = ({ params }: SlideProps) => (
  <Text status="control">{params.lessonTitle}</Text>
);
