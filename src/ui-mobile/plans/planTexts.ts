import type { TextKey, Translate } from "@/i18n";
import type { Plan } from "./models";

export const isFree = ({ pricingType }: Plan): boolean => pricingType === "free";

/** Formats an amount, for example as "₹ 1,500". */
export const amountText = (symbol: string, amount: number | null | undefined): string =>
  `${symbol} ${(amount ?? 0).toLocaleString("en-US")}`;

/**
 * Text with the amount of each instalment. Empty for plans without instalments, and if the school hasn't set the
 * amount.
 */
export function instalmentText(plan: Plan, t: Translate): string {
  const { instalmentPrice, recurringDuration, pricingType } = plan;
  if (pricingType !== "instalment" || !instalmentPrice || !recurringDuration) return "";
  return t("payment:installmentRecurringText", { installmentAmount: instalmentPrice, recurringDuration });
}

export function validityText({ formattedValidity: validity }: Plan, t: Translate): string {
  return validity?.value ? t(`payment:${validity.key}` as TextKey, { value: String(validity.value) }) : "";
}

/** Puts the default plan first. `withoutDefault` removes the first plan, for pages that already show it. */
export function pickPlans<Item extends Plan>(
  plans: readonly Item[] = [],
  { withoutDefault = false, count }: { withoutDefault?: boolean; count?: number } = {},
): Item[] {
  const ordered = [
    ...plans.filter(({ isDefaultPlan }) => isDefaultPlan),
    ...plans.filter(({ isDefaultPlan }) => !isDefaultPlan),
  ];
  return ordered.slice(withoutDefault ? 1 : 0).slice(0, count);
}
