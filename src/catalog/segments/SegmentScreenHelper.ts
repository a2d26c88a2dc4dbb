import { renderTestStatus } from "../categories/testStatus";
import { calculateCourseCompletion } from "../lists/productUtils";
import { getSlugSegmentId } from "./records";

/** What templates of the page reckon with. */
export const segmentScreenHelper = { calculateCourseCompletion, getSlugSegmentId, renderTestStatus };
export type SegmentScreenHelper = typeof segmentScreenHelper;
