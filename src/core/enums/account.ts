import { twoWay, type ValueOf } from "./table";

/**
 * The latest operation on the learner's settings, even if it has ended. `IDLE` if the current page hasn't
 * started any.
 */
export const SettingsState = Object.freeze({
  IDLE: 0,
  MODIFYING_PASSWORD: 1,
  EDITING_PROFILE: 2,
  MODIFYING_MARKET_EMAIL_STATUS: 3,
  VIEWING_INVOICES: 4,
} as const);
export type SettingsState = ValueOf<typeof SettingsState>;

/**
 * The learner's wallet has a single `fetchStatus` for two requests. If it is `SUCCESS`, this state tells
 * which of the requests has succeeded.
 */
export const WalletBundleStates = Object.freeze({
  IDLE: 0,
  FETCHING_WALLET_DATA: 1,
  FETCHING_WALLET_TRANSACTIONS: 2,
} as const);
export type WalletBundleStates = ValueOf<typeof WalletBundleStates>;

/** The reason for a wallet transaction. The names are translation keys under "transactionEvents". */
export const WalletTransactionEvents = twoWay({
  ADMIN_CREDIT: 1,
  ADMIN_DEBIT: 2,
  REFERAL_CREATE: 3,
  REFERAL_CODE: 4,
  REFEREE_FIRST_ORDER: 5,
  DEBIT_ORDER: 6,
  CREDIT_COURSE: 7,
  REFERAL_SIGNUP: 8,
});
export type WalletTransactionEvents = Extract<ValueOf<typeof WalletTransactionEvents>, number>;

export const WalletTransactionTypes = Object.freeze({
  DEBIT_TYPE: 0,
  CREDIT_TYPE: 1,
} as const);
export type WalletTransactionTypes = ValueOf<typeof WalletTransactionTypes>;

export const SubscriptionStates = Object.freeze({
  INITIAL: 0,
  SUBSCRIPTION_FETCH: 1,
  SUBSCRIPTION_ACCESS_FETCH: 2,
} as const);
export type SubscriptionStates = ValueOf<typeof SubscriptionStates>;
