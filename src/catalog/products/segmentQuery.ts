import { getCustomerConfig, getSchoolConfig } from "@/core/config";

/** Keeps a request to the learner's segment, where the school has segments. */
export const segmentQuery = (segmentId: number | null | undefined) =>
  segmentId && (getCustomerConfig().segment_enabled || getSchoolConfig().segment_enabled)
    ? { segment_id: segmentId }
    : {};
