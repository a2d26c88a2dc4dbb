import type { CustomerConfig } from "@/core/config";
import { AFFILIATE_ACCESS_TYPE } from "@/core/constants";

interface SegmentSettings {
  allow_learner_selection?: boolean;
  learner_segment_enabled?: boolean;
}

/** Whether the drawer lets learners change their segment, such as their exam or year. */
export function getSegmentStatus({ learner_segment, segment_enabled }: Partial<CustomerConfig>): boolean {
  try {
    const settings: SegmentSettings | null = learner_segment ? JSON.parse(learner_segment) : null;
    return Boolean(settings?.allow_learner_selection && settings.learner_segment_enabled && segment_enabled);
  } catch {
    console.log("The segment settings can't be read", learner_segment);
    return false;
  }
}

/** If the affiliate programme is private, only learners whom the school has made affiliates can use it. */
export const isAffiliationEnabled = (
  { affiliate_marketing }: Partial<CustomerConfig>,
  isAffiliate: boolean,
): boolean => {
  if (!affiliate_marketing?.is_enabled) return false;
  return affiliate_marketing.access_type === AFFILIATE_ACCESS_TYPE.PRIVATE ? isAffiliate : true;
};
