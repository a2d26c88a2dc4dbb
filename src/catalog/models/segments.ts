import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { segmentStates } from "@/courses";

/** A group of learners, such as an exam or a region. Groups can lie in others. */
export interface Segment {
  id: number;
  name: string;
  description: string | null;
  status: unknown;
  /** Null for one without groups inside, as for one whose order can't be read. */
  subSegmentOrder: number[] | null;
  /** The ids above it from the top down, such as "3/8". */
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
  /** Of the whole school. */
  segmentOrder: number[];
  /** Of the latest request, be it for the list or for a choice. */
  fetchStatus: FetchStatus;
  error: RequestFailure;
  segmentState: (typeof segmentStates)[keyof typeof segmentStates];
  /** Where the page for choosing stands, or what was chosen there. */
  currentSegment: number | null;
  currentSegmentPath: string | null;
  currentSegmentSlug?: string;
  /** For the next fetch of the products, in place of the learner's own. */
  detailsPageSegmentId: number | null;
  /** What somebody chose who is not signed in. */
  visitorSegmentId?: number | null;
}
