/** A group of learners, such as an exam or a region. Groups can lie in others. */
export interface Segment {
  id: number;
  name: string;
  description: string | null;
  status: unknown;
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
