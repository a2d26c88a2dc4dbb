export interface Plan {
  priceId?: number;
  title?: string;
  shortDescription?: string;
  longDescription?: string;
  /** A one-time payment ("otp"), "free", "instalment" or a limited-time offer ("lto"). */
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

/** State of the two plan dialogs: the list of all plans, and the details of one plan. */
export interface PlanChooser<Item extends Plan = Plan> {
  isListOpen: boolean;
  /** The plan whose details are shown. */
  explained: Item | null;
  openList(): void;
  close(): void;
  explain(plan: Item): void;
}
