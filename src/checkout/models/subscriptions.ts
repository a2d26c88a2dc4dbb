/** A plan that gives access to some of the school's products. */
export interface SubscriptionTier {
  id: number;
  title: string;
  description: string | null;
  courseType: number;
  imageUrl: string | null;
  isReviewsEnabled: boolean;
  seoDescription: string;
  seoPageTitle: string;
  seoTitle: string;
  shortDescription: string | null;
  courses?: number[];
  mockTests?: number[];
  testSeries?: number[];
  mostPopular?: boolean;
  isUserExpired: boolean;
  isUserSubscribed: boolean;
  /** The end of the learner's access. */
  expiryDate?: string | null;
  endDate: string | null;
}

/** The master plan and its tiers. The master plan gives access to the products of all tiers. */
export interface SubscriptionPlanDetails extends SubscriptionTier {
  tierIds: number[];
  tiersData: Record<number, SubscriptionTier>;
  isFaqEnabled: boolean;
  tierDiscount: number;
}
