/*
 * Shows the ways to lower the price at the checkout. The coupon field needs both coupon flags of
 * the course, and the credits field needs a signed-in learner and a usable wallet. Both fields
 * submit through the checkout's `actions` and are disabled while `isBusy` is set.
 */
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { walletUse } from "../payment/school";
import type { Checkout } from "../payment/useCheckout";
import { CouponField, type CouponFieldProps } from "./CouponField";
import { WalletCredits } from "./WalletCredits";

interface ReductionsProps {
  checkout: Checkout;
  couponCode: CouponFieldProps["code"];
  isBusy: boolean;
  /**
   * Receives the raw text of the credits field on each change, and an empty text when applied
   * credits are removed.
   */
  onCredits: (text: string) => void;
}

/** The fields for a coupon and for wallet credits. */
export function Reductions({ checkout, couponCode, isBusy, onCredits }: ReductionsProps) {
  const { t } = useTranslation();
  const { checkoutCourseData: course, couponData, walletDataSummary, actions } = checkout;
  // The first flag shows the field, the second the notice that the wallet can't be used.
  const { isWalletEnabled, isWalletAvailable } = walletUse(walletDataSummary.creditsAvailable);
  const isSignedIn = checkout.sharedIsUserLoggedIn;
  return (
    <>
      {course.isCouponCodeEnabled && course.isCourseCouponCodeEnabled ? (
        <CouponField
          code={couponCode}
          couponData={couponData}
          onCouponCodeSubmit={actions.submitCoupon}
          disabled={isBusy}
        />
      ) : null}
      {isWalletEnabled && isSignedIn && (
        <WalletCredits
          creditsAvailable={walletDataSummary.creditsAvailable}
          creditsUsed={course.walletCreditsUsed}
          validateWalletAmount={actions.useCredits}
          onWalletCreditApply={onCredits}
          disabled={isBusy}
        />
      )}
      {isWalletAvailable && isSignedIn && <Text category="c1">{t("invite:walletCannotBeUsed")}</Text>}
    </>
  );
}
