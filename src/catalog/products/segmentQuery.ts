import { getCustomerConfig, getSchoolConfig } from "@/core/config";

/** Limits a request to the learner's segment, such as an exam or a year, if the school has segments. */
export const segmentQuery = (segmentId: number | null | undefined) =>
  segmentId && (getCustomerConfig().segment_enabled || getSchoolConfig().segment_enabled)
    ? { segment_id: segmentId }
    : {};
