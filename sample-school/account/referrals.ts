/*
 * Answers the request for a learner's referral code and earnings from a fixed table.
 */
import { json } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";

interface Referrals {
  code: number | null;
  friends: number;
  credits: number;
}

/**
 * Stands in for learners without an entry: the counts are 0 and the code is null, so the reply has
 * the same fields for everyone.
 */
const nobody: Referrals = { code: null, friends: 0, credits: 0 };

/** Referral codes and invited friends by learner id. */
const referrals: Record<number, Referrals> = {
  101: { code: 482913, friends: 3, credits: 220 },
  102: { code: 771204, friends: 0, credits: 0 },
};

function referralData({ learner }: LearnerCall) {
  const { code, friends, credits } = referrals[learner.id] ?? nobody;
  return json({
    referral_code: code,
    number_of_referrals: friends,
    credits_earned_through_referrals: credits,
  });
}

export const referralRoutes = [forLearners("GET", "/learner/v8/referral_data/:id", referralData)];
