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
