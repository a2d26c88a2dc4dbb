/*
 * Answers the app's requests about the affiliate programme and serves its web pages. Status and
 * bank details live in school.affiliates, where joining and changing write before they reply with
 * the same summary that a plain read gives. Payouts aren't stored: they are calculated from the
 * learner's id and the school's start time, so the totals and the paged list agree. The web pages
 * hold buttons that send messages to the app.
 */
import { json, page } from "../kernel/reply";
import { forLearners, type LearnerCall, open } from "../kernel/routes";
import { layout } from "../pages/layout";
import { asWebView, messageButton, toApp } from "../pages/toApp";

/**
 * Null bank details mean that none have been given, and the summary derives its "added" flags from
 * that.
 */
interface Affiliate {
  status: string;
  bankDetails: Record<string, unknown> | null;
}

/** Affiliates by learner id. Learners who are not listed don't take part in the affiliate programme. */
export const createAffiliates = (): Record<number, Affiliate> => ({
  111: {
    status: "active_affiliate",
    bankDetails: {
      ifsc: "LUMN0004321",
      pan_number: "KDWRT4192M",
      account_name: "Elif Kaya",
      account_number: "004512349876",
      upi_id: "",
    },
  },
  115: { status: "admin_approval_pending", bankDetails: null },
  116: { status: "admin_rejected", bankDetails: null },
});

const commission = 340;
/**
 * Only learner 111 has payouts: 14 of them, a week apart, counted back from the school's start.
 * The first is the newest and still pending, so the summary shows 14 × 340 = 4760 earned and 13 ×
 * 340 = 4420 received.
 */
const payoutsOf = (id: number, startedAt: number) =>
  Array.from({ length: id === 111 ? 14 : 0 }, (_, index) => ({
    id: 7100 + index,
    amount: commission,
    status: index === 0 ? "pending" : "received",
    created_at: new Date(startedAt - (index + 1) * 7 * 86_400_000).toISOString(),
  }));

/**
 * A learner without an entry is answered as a non-affiliate, and reading doesn't create an entry.
 */
function answer({ school, learner }: LearnerCall) {
  const { status, bankDetails } = school.affiliates[learner.id] ?? {
    status: "non_affiliate",
    bankDetails: null,
  };
  const payouts = payoutsOf(learner.id, school.startedAt);
  return json({
    affiliate_status: status,
    total_commission_earned: payouts.length * commission,
    commission_received: payouts.filter((one) => one.status === "received").length * commission,
    bank_details: bankDetails,
    affiliate_type: "standard",
    affiliate_coupon_code: status === "active_affiliate" ? `LUMEN${learner.id}` : "",
    is_instant_payout_enabled: false,
    is_billing_address_added: bankDetails !== null,
    is_bank_details_added: bankDetails !== null,
  });
}

/**
 * Merges the request into the stored entry: new bank fields replace those of the same name and the
 * others stay. Spreading null adds nothing, so a first set of details needs no special case.
 */
function change(call: LearnerCall) {
  const { school, learner, body } = call;
  const known = school.affiliates[learner.id] ?? { status: "non_affiliate", bankDetails: null };
  school.affiliates[learner.id] = {
    status: String(body.affiliate_status ?? known.status),
    bankDetails: { ...known.bankDetails, ...(body.bank_details as object) },
  };
  return answer(call);
}

/**
 * Replaces the whole entry, so bank details from earlier are dropped.
 */
function join(call: LearnerCall) {
  call.school.affiliates[call.learner.id] = { status: "admin_approval_pending", bankDetails: null };
  return answer(call);
}

function payouts({ school, learner, query }: LearnerCall) {
  const all = payoutsOf(learner.id, school.startedAt);
  // Pages count from 1. With 14 payouts and 10 per page, page 2 takes the slice from 10 to 20,
  // which holds the last four; a page beyond the end is empty.
  const [number, size] = [Number(query.get("page") ?? 1), Number(query.get("per_page") ?? 10)];
  return json({
    payouts: all.slice((number - 1) * size, number * size),
    summary: {
      total_matched_records: all.length,
      total_matched_pages: Math.ceil(all.length / size),
      page_number: number,
      per_page: size,
    },
  });
}

/** Pages about the affiliate programme on the school's website, by path. */
const pages: Record<string, [title: string, text: string]> = {
  "become-affiliate": ["Affiliate programme", "Tell others about our courses, and earn when they join."],
  "affiliate-bank": ["Where we pay you", "Your commission goes to this account once a month."],
  "product-links": ["Your links", "Each link carries your code."],
  "payment-History": ["What you have earned", "The newest payment stands first."],
};

const ways: [label: string, navigatorScreen: string, navigationParams?: object][] = [
  ["Bank details", "bankDetails"],
  ["Product links", "productsLinks"],
  ["Payments", "paymentHistory"],
  ["About the school", "schoolDetails", { link: "{{WEB_URL}}/learn/pages/about" }],
];

/**
 * Returns a handler for one page. The name must be a key of pages, which holds because the routes
 * are made from those keys; a new entry there gets its route by itself.
 */
const programmePage = (name: string) => () => {
  const [title, text] = pages[name];
  const buttons = ways.map(([label, navigatorScreen, navigationParams]) =>
    messageButton(label, { event: "navigate", data: { navigatorScreen, navigationParams } }),
  );
  const back = messageButton("Back to the app", { event: "onGoBackCalled" });
  return page(layout(title, `<p>${text}</p>${buttons.join("")}${back}${asWebView}<script>${toApp}</script>`));
};

export const affiliateRoutes = [
  forLearners("GET", "/learner/v1/affiliate_users/:id", answer),
  forLearners("PATCH", "/learner/v1/affiliate_users/:id", change),
  forLearners("POST", "/learner/v1/affiliate_users", join),
  forLearners("GET", "/learner/v3/affiliate_payouts", payouts),
  ...Object.keys(pages).map((name) => open("site", "GET", `/learn/account/${name}`, programmePage(name))),
];
