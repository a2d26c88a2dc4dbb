/*
 * Gathers three functions for completion, segment lookup and test status in one object with a
 * derived type.
 */
import { renderTestStatus } from "../categories/testStatus";
import { calculateCourseCompletion } from "../lists/productUtils";
import { getSlugSegmentId } from "./records";

export const segmentScreenHelper = { calculateCourseCompletion, getSlugSegmentId, renderTestStatus };
export type SegmentScreenHelper = typeof segmentScreenHelper;
