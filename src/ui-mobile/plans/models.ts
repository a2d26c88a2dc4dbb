/** One way to pay for a product. */
export interface Plan {
  priceId?: number;
  title?: string;
  shortDescription?: string;
  longDescription?: string;
  /** "otp", "free", "instalment" or "lto". */
  pricingType?: string;
  isDefaultPlan?: boolean;
  actualPrice?: number;
  discountPrice?: number;
  discountedPrice?: number | null;
  discountPercentage?: number;
  payableAmount?: number;
  InstallmentCount?: number;
  instalmentPrice?: number;
  recurringDuration?: number | string | null;
  formattedValidity?: { key: string; value: string | number };
}

/** The price list, and what one plan means in full. */
export interface PlanChooser<Item extends Plan = Plan> {
  isListOpen: boolean;
  /** The plan that is explained. */
  explained: Item | null;
  openList(): void;
  close(): void;
  explain(plan: Item): void;
}
