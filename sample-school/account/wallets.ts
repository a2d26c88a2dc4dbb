/*
 * Keeps each learner's credits as a list of entries and works out the balance from it whenever it
 * is needed; no total is stored. spendCredits adds entries, and balanceOf splits them into spent
 * and earned credits for creditsOf and both routes.
 */
import { json } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";
import type { School } from "../school";

/** The API's codes for the reasons why credits were added or spent. */
const event = { byAdmin: 1, referral: 4, order: 6 } as const;
/**
 * Amounts are positive in both directions, so the event alone tells whether credits were taken. An
 * event that isn't listed here counts as earned.
 */
const spent: number[] = [event.order];

interface Entry {
  event: number;
  amount: number;
  /** Timestamp in milliseconds. */
  at: number;
}

const day = 24 * 3_600_000;

/** Only the main demo learner has credits. */
export const createWallets = (startedAt: number): Record<number, Entry[]> => ({
  101: [
    { event: event.order, amount: 120, at: startedAt - 9 * day },
    { event: event.referral, amount: 220, at: startedAt - 30 * day },
    { event: event.byAdmin, amount: 400, at: startedAt - 60 * day },
  ],
});

const sumOf = (entries: Entry[]) => entries.reduce((sum, { amount }) => sum + amount, 0);

/**
 * For learner 101 at the start, the entries add up to 740. Of these, 120 were used, so 740 - 120 =
 * 620 were earned and 620 - 120 = 500 are available. A learner without entries gets zeros.
 */
function balanceOf({ wallets }: School, learner = 0) {
  const entries = wallets[learner] ?? [];
  const used = sumOf(entries.filter((entry) => spent.includes(entry.event)));
  const earned = sumOf(entries) - used;
  return { entries, used, earned, available: earned - used };
}

export const creditsOf = (school: School, learner?: number): number => balanceOf(school, learner).available;

/**
 * Puts the new entry first, as the list runs from newest to oldest. An amount of 0 adds nothing.
 * The balance isn't checked here, so the caller has to keep the amount within creditsOf.
 */
export function spendCredits({ wallets }: School, learner: number, amount: number, at: number): void {
  if (amount > 0) wallets[learner] = [{ event: event.order, amount, at }, ...(wallets[learner] ?? [])];
}

function wallet({ school, learner, now }: LearnerCall) {
  const { available, used, earned } = balanceOf(school, learner.id);
  const times = {
    created_at: new Date(school.startedAt - 90 * day).toISOString(),
    updated_at: new Date(now).toISOString(),
  };
  const credits = { credits_available: available, credits_used: used, credits_earned: earned };
  return json({ wallet: { id: 8000 + learner.id, user_id: learner.id, ...credits, ...times } });
}

/**
 * Sends the whole list as a single page without reading the query. The ids are positions in the
 * list, so the newest entry has id 1.
 */
function transactions({ school, learner }: LearnerCall) {
  const { entries } = balanceOf(school, learner.id);
  return json({
    summary: {
      page: 1,
      per_page: 20,
      total_matched_pages: 1,
      total_matched_records: entries.length,
    },
    wallet_transaction_data: entries.map((entry, index) => {
      const at = new Date(entry.at).toISOString();
      return {
        id: index + 1,
        transaction_type: spent.includes(entry.event) ? 0 : 1,
        transaction_event: entry.event,
        amount: entry.amount,
        description: null,
        created_at: at,
        updated_at: at,
      };
    }),
  });
}

export const walletRoutes = [
  forLearners("GET", "/learner/v8/wallet/:id", wallet),
  forLearners("GET", "/learner/v8/wallet_transaction", transactions),
];
