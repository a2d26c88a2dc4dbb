/** The learner's affiliate status, as the server names it. */
export const affiliateUserState = Object.freeze({
  ACTIVE: "active_affiliate",
  INACTIVE: "inactive_affiliate",
  BLOCKED: "blocked_affiliate",
  NONAFFILIATE: "non_affiliate",
  ADMIN_APPROVAL_PENDING: "admin_approval_pending",
  LEARNER_APPROVAL_PENDING: "learner_approval_pending",
  ADMIN_REJECTED: "admin_rejected",
  LEARNER_REJECTED: "learner_rejected",
} as const);

/** Who can join the affiliate programme: only learners marked as affiliates, or everyone. */
export const AFFILIATE_ACCESS_TYPE = Object.freeze({
  PRIVATE: "private_access",
  PUBLIC: "public_access",
} as const);

export const commissionType = Object.freeze({
  PERCENTAGE: 0,
  RUPEES: 1,
} as const);

export const AFFILIATE_TYPE = Object.freeze({
  STANDARD: "standard",
  PREMIUM: "premium",
} as const);
