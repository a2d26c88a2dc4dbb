/** A plan that opens some of the school's products. Its lists are missing where it names none. */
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
  /** The end of what the learner bought. */
  expiryDate?: string | null;
  endDate: string | null;
}

/** The school's whole subscription, with the smaller plans in it. */
export interface SubscriptionPlanDetails extends SubscriptionTier {
  tierIds: number[];
  tiersData: Record<number, SubscriptionTier>;
  isFaqEnabled: boolean;
  tierDiscount: number;
}
