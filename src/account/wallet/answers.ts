/*
 * Translates the server's wallet answers, with their snake_case fields, into the camelCase models
 * of the app. The two exported functions are pure and copy values without converting them, so
 * dates remain strings and types and events remain numbers.
 */
import { entriesOf } from "@/core/utils";
import type { WalletData, WalletTransaction, WalletTransactions } from "../models";

export interface WalletAnswer {
  wallet: {
    id: number;
    credits_available: number;
    credits_used: number;
    credits_earned: number;
    user_id: number;
    created_at: string;
    updated_at: string;
  };
}

interface TransactionAnswer {
  id: number;
  transaction_type: number;
  transaction_event: number;
  amount: number;
  description: string | null;
  created_at: string;
  updated_at: string;
}

export interface TransactionsAnswer {
  summary: {
    page: number;
    per_page: number;
    total_matched_pages: number;
    total_matched_records: number;
  };
  /**
   * The list can be missing or null and can contain null entries, so it has to pass through
   * entriesOf before setTransaction reads any fields.
   */
  wallet_transaction_data?: (TransactionAnswer | null)[] | null;
}

export const setWalletData = ({ wallet }: WalletAnswer): WalletData => ({
  walletId: wallet.id,
  creditsAvailable: wallet.credits_available,
  creditsUsed: wallet.credits_used,
  creditsEarned: wallet.credits_earned,
  userId: wallet.user_id,
  createdAt: wallet.created_at,
  updatedAt: wallet.updated_at,
});

const setTransaction = (sent: TransactionAnswer): WalletTransaction => ({
  transactionId: sent.id,
  transactionType: sent.transaction_type,
  transactionEvent: sent.transaction_event,
  amount: sent.amount,
  description: sent.description,
  createdAt: sent.created_at,
  updatedAt: sent.updated_at,
});

/**
 * Unlike the list, the summary is required: its fields are read without a fallback, and an answer
 * without it throws here.
 */
export const setWalletTransactions = ({
  summary,
  wallet_transaction_data,
}: TransactionsAnswer): WalletTransactions => ({
  currentPage: summary.page,
  recordsPerPage: summary.per_page,
  totalMatchedPages: summary.total_matched_pages,
  totalMatchedRecords: summary.total_matched_records,
  allTransactions: entriesOf(wallet_transaction_data).map(setTransaction),
});
