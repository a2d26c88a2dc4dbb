/*
 * Picks three values from the screen's state and turns them into a banner, or into nothing. The
 * school's pricing model selects the message, and the button calls the screen's own navigation
 * callback.
 */
import type { CustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import { OLD_PURCHASES_MESSAGE } from "@/core/enums";
import { builtKey, useTranslation } from "@/i18n";
import { usePlainState } from "@/ui-mobile/templates";
import { BannerCard } from "./BannerCard";

interface WithOldPurchases {
  data: { shouldShowLegacyProducts: boolean; customerConfigData: CustomerConfig };
  callbacks: { navigateToLegacyProducts: () => void };
}

/** A banner that opens the list of products that the learner bought under an earlier pricing model of the school. */
export function PurchasesNotice({ namesMode }: { namesMode?: boolean }) {
  const { t } = useTranslation("product");
  const { isShown, config, open } = usePlainState(({ data, callbacks }: WithOldPurchases) => ({
    isShown: data.shouldShowLegacyProducts,
    config: data.customerConfigData,
    open: callbacks.navigateToLegacyProducts,
  }));
  const { pricing_model = "", NAME: schoolName } = config;
  // A pricing model without an entry here has no text to show, so the banner stays hidden even if
  // `shouldShowLegacyProducts` is true.
  const message = OLD_PURCHASES_MESSAGE[pricing_model];
  if (!isShown || !message) return null;
  // Both conditions are needed for the "myPurchases" label. In `namesMode` with another pricing
  // model, the button still says "oldPurchases".
  const isCombined = namesMode && pricing_model === SCHOOL_PRICING_MODELS.COMBINED_TYPE;
  return (
    <BannerCard
      showIcon={false}
      text={t(builtKey(message), { schoolName })}
      buttonOneText={t(isCombined ? "myPurchases" : "oldPurchases")}
      buttonOneAction={open}
    />
  );
}
