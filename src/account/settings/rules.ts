/*
 * Turns a school's raw configuration into plain answers about which settings to show. Missing
 * values mostly hide a setting, but a missing pricing model keeps subscriptions and missing
 * authentication types keep the e-mail address. A missing `content_version` becomes NaN, which
 * fails the comparison, whereas "4" passes it.
 */
import type { CustomerConfig } from "@/core/config";
import { isAndroidVersionIsLowerThanExpectedVersion, SCHOOL_PRICING_MODELS } from "@/core/constants";
import { safeJsonParse } from "@/core/utils";
import { isReferralCodeRequired } from "../rewards";

interface SegmentSettings {
  learner_segment_enabled?: boolean;
}

/** First `content_version` that offers several video qualities for downloads. */
const WITH_QUALITIES = 4;

/**
 * The JSON text is parsed only if segments are switched on, and a result without the flag counts
 * as false.
 */
const hasSegments = ({ learner_segment, segment_enabled }: Partial<CustomerConfig>) =>
  Boolean(segment_enabled && safeJsonParse<SegmentSettings>(learner_segment)?.learner_segment_enabled);

/** Which settings the app shows for a school. */
export const settingsOf = (school: Partial<CustomerConfig>) => ({
  hasSegments: hasSegments(school),
  hasInvoices: Boolean(school.SHOW_INVOICES),
  hasSubscriptions: school.pricing_model !== SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
  hasRewards: isReferralCodeRequired(school),
  hasDownloadQualities:
    Number(school.content_version) >= WITH_QUALITIES && !isAndroidVersionIsLowerThanExpectedVersion("7.1.2"),
  hasSupport: Boolean(school.is_support_enabled),
  showsEmail: !Number(school.AUTHENTICATION_TYPES ?? school.authentication_types ?? 0),
  privacyPolicy: school.PRIVACY_POLICY,
});
