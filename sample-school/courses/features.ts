import type { Product } from "../catalog/data";
import { productKind } from "../catalog/kinds";
import type { Call } from "../kernel/routes";

/** The agreement that some learners have to sign before they can open the lessons of course 1003. */
export function agreementOf({ learner }: Call, { id }: Product) {
  const { id: consent, esign_status, user_course_id } = learner?.consent ?? {};
  if (id !== 1003 || !consent) return { esign_status: null, user_consent: null };
  return { esign_status: "esign_required", user_consent: { id: consent, esign_status }, user_course_id };
}

/** A day on which the learner watches one minute of a lesson counts towards the streak of study days. */
const streak = {
  achievement_type: "streak",
  achievement_id: 71,
  xp_score: 10,
  rule_data: JSON.stringify({ watch_content: [{ field: "video", value: 1 }] }),
};

/** Discussions are disabled in the bundle with id 4001. */
export function featuresOf(product: Product, bundle: number) {
  const isBatch = product.course_type === productKind.batch;
  const isTalkative = product.id !== 4001 && bundle !== 4001;
  return {
    ...(!isBatch && { is_disscussion_enabled: isTalkative }),
    is_certificate_enabled: true,
    is_notes_enabled: true,
    is_reviews_enabled: product.id !== 1013,
    is_lesson_likes_enabled: true,
    is_feedback_enabled: false,
    is_batch_member_enabled: isBatch,
    is_achievement_enabled: isBatch,
    gamification_leaderboard_enabled: isBatch,
    leader_board_status: product.id === 1003 ? "BOTH" : "DISABLED",
    achievements: isBatch || product.id === 1003 ? [streak] : [],
    no_of_faqs: 3,
    no_of_teachers: product.teachers.length,
  };
}

export const favouriteOf = ({ school, learner }: Call, { id }: Product) => {
  const favourite = school.notebooks.entries.find(
    (entry) => entry.user_id === learner?.id && entry.product_type === 4 && entry.course_id === id,
  );
  return favourite ? { id: favourite.id } : null;
};
