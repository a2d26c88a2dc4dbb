/*
 * The segment page, in which segmentWrapper is outermost and hands data and callbacks through
 * navigationGate to the selected template, SegmentTemplate by default.
 */
import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Segment as SegmentTemplate } from "./Segment";
import { type SegmentPageProps, segmentWrapper } from "./segmentWrapper";

const SegmentScreen = templateSelector("SegmentScreen", { default: SegmentTemplate });

export default segmentWrapper(
  navigationGate(function Segment(props: SegmentPageProps) {
    return <SegmentScreen {...props} />;
  }),
);
