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
