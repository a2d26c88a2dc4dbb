/** Credits that the learner can pay with. */
export interface WalletData {
  walletId: number;
  creditsAvailable: number;
  creditsUsed: number;
  creditsEarned: number;
  userId: number;
  createdAt: string;
  updatedAt: string;
}

export interface WalletTransaction {
  transactionId: number;
  /** One of `WalletTransactionTypes`. */
  transactionType: number;
  /** One of `WalletTransactionEvents`. */
  transactionEvent: number;
  amount: number;
  description: string | null;
  createdAt: string;
  updatedAt: string;
}

/** The newest transactions. Further pages are never requested. */
export interface WalletTransactions {
  currentPage: number;
  recordsPerPage: number;
  totalMatchedPages: number;
  totalMatchedRecords: number;
  allTransactions: WalletTransaction[];
}

export interface Invoice {
  courseTitle: string;
  invoiceLink: string;
}

/** Rewards that the learner has earned by inviting friends. */
export interface ReferralData {
  creditsEarned: number;
  numberOfReferrals: number;
  /** Null until the school has assigned a code to the learner. */
  referralCode: string | number | null;
}
