import type { TextKey, Translate } from "@/i18n";
import type { Plan } from "./models";

export const isFree = ({ pricingType }: Plan): boolean => pricingType === "free";

/** "₹ 1,500" */
export const amountText = (symbol: string, amount: number | null | undefined): string =>
  `${symbol} ${(amount ?? 0).toLocaleString("en-US")}`;

/** What a plan that is paid in parts asks for each time; empty for others, and where the school left it open. */
export function instalmentText(plan: Plan, t: Translate): string {
  const { instalmentPrice, recurringDuration, pricingType } = plan;
  if (pricingType !== "instalment" || !instalmentPrice || !recurringDuration) return "";
  return t("payment:installmentRecurringText", { installmentAmount: instalmentPrice, recurringDuration });
}

export function validityText({ formattedValidity: validity }: Plan, t: Translate): string {
  return validity?.value ? t(`payment:${validity.key}` as TextKey, { value: String(validity.value) }) : "";
}

/** The default plan goes first. A page that shows it already leaves it out. */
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
