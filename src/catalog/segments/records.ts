import type { CustomerConfig } from "@/core/config";
import { entriesOf, isRecord, safeJsonParse } from "@/core/utils";
import type { Segment, SegmentList } from "../models/segments";

interface SegmentAnswer {
  id: number;
  name: string | null;
  description: string | null;
  status: unknown;
  /** JSON text with the ids of the segments inside this segment, in the school's order. */
  subsegment_order?: string | null;
  ancestry: string | null;
  product_type: unknown;
  segment_image: string | null;
  cover_image: string | null;
  short_desc: string | null;
  product_order?: unknown;
  segment_type: string;
  slug: string;
}

export interface SegmentsAnswer {
  all_segments?: SegmentAnswer[] | null;
  segment_order?: number[] | null;
}

function idsIn(text?: string | null): number[] | null {
  const ids = safeJsonParse<number[]>(text);
  return Array.isArray(ids) ? ids : null;
}

const toSegment = (answer: SegmentAnswer): Segment => ({
  id: answer.id,
  name: answer.name ?? "",
  description: answer.description,
  status: answer.status,
  subSegmentOrder: idsIn(answer.subsegment_order),
  ancestry: answer.ancestry,
  productType: answer.product_type,
  segmentImage: answer.segment_image,
  coverImage: answer.cover_image,
  shortDescription: answer.short_desc,
  productOrder: (typeof answer.product_order === "string" && safeJsonParse(answer.product_order)) || [],
  segmentType: answer.segment_type,
  segmentPath: answer.ancestry ? `${answer.ancestry}/${answer.id}` : answer.id,
  segmentSlug: answer.slug,
});

export const setSegmentsList = ({ all_segments }: SegmentsAnswer): SegmentList =>
  Object.fromEntries(entriesOf(all_segments).map((answer) => [answer.id, toSegment(answer)]));

export const setSegmentOrder = ({ segment_order }: SegmentsAnswer): number[] => segment_order ?? [];

/** The school's settings for learners' segments, for example whether learners can choose their segment themselves. */
export function parseLearnerSegmentConfig({ learner_segment }: Pick<CustomerConfig, "learner_segment">): {
  allow_learner_selection?: boolean;
} {
  const settings = safeJsonParse(learner_segment);
  if (isRecord(settings)) return settings;
  console.log("learner_segment parse fail");
  return {};
}

/** If several segments have the same slug, the one with the lowest id is found. */
export const getSlugSegmentId = (slug: string, segmentList: SegmentList): number | undefined =>
  Object.values(segmentList).find(({ segmentSlug }) => segmentSlug === slug)?.id;

/** The ids from the top level down to the segment, in the format that the server expects. */
export const pathOf = (id: number, segmentList: SegmentList): string =>
  String(segmentList[id]?.segmentPath ?? id);
