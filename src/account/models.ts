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
  /** See `WalletTransactionTypes` and `WalletTransactionEvents`. */
  transactionType: number;
  transactionEvent: number;
  amount: number;
  description: string | null;
  createdAt: string;
  updatedAt: string;
}

/** The newest transactions: no others are ever asked for. */
export interface WalletTransactions {
  currentPage: number;
  recordsPerPage: number;
  totalMatchedPages: number;
  totalMatchedRecords: number;
  allTransactions: WalletTransaction[];
}

/** One purchased product's invoice. */
export interface Invoice {
  courseTitle: string;
  /** Where the document lies. */
  invoiceLink: string;
}

/** What the learner got by inviting friends. */
export interface ReferralData {
  creditsEarned: number;
  numberOfReferrals: number;
  /** None before the school has given the learner one. */
  referralCode: string | number | null;
}
