import { renderTestStatus } from "../categories/testStatus";
import { calculateCourseCompletion } from "../lists/productUtils";
import { getSlugSegmentId } from "./records";

/** Functions that the page for choosing a segment uses in its templates. */
export const segmentScreenHelper = { calculateCourseCompletion, getSlugSegmentId, renderTestStatus };
export type SegmentScreenHelper = typeof segmentScreenHelper;
