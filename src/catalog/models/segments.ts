import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { segmentStates } from "@/courses";

/** A group of learners, such as those who prepare for the same exam. Segments can contain other segments. */
export interface Segment {
  id: number;
  name: string;
  description: string | null;
  status: unknown;
  /** The order of the segments inside this segment. Null if it contains no segments, or if the order is invalid. */
  subSegmentOrder: number[] | null;
  /** The ids of the segments that contain this segment, starting at the top level, such as "3/8". */
  ancestry: string | null;
  productType: unknown;
  segmentImage: string | null;
  coverImage: string | null;
  shortDescription: string | null;
  productOrder: unknown;
  /** "parent_segment" or "leaf_segment". */
  segmentType: string;
  segmentPath: string | number;
  segmentSlug: string;
}

export type SegmentList = Record<number, Segment>;

export interface SegmentsData {
  segmentList: SegmentList;
  /** The order of all segments in the school. */
  segmentOrder: number[];
  /** Status of the latest request, which either fetched the segments or changed the learner's segment. */
  fetchStatus: FetchStatus;
  error: RequestFailure;
  segmentState: (typeof segmentStates)[keyof typeof segmentStates];
  /** The segment that is open on the page for choosing a segment, or that was chosen there. */
  currentSegment: number | null;
  currentSegmentPath: string | null;
  currentSegmentSlug?: string;
  /** The next request for products uses this segment instead of the learner's own segment. */
  detailsPageSegmentId: number | null;
  visitorSegmentId?: number | null;
}
