import { Keyboard } from "react-native";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import type { CouponData } from "../models/paymentModels";
import { ReductionField } from "./ReductionField";

export interface CouponFieldProps {
  /** The typed code, with the function that changes it. The form keeps it while an error page replaces the field. */
  code: readonly [typed: string, setTyped: (text: string) => void];
  couponData: Partial<CouponData> | null;
  /** An empty code removes the coupon. */
  onCouponCodeSubmit: (code: string) => Promise<{ message: string } | undefined>;
  /** True while a request or a payment is pending. */
  disabled?: boolean;
}

const LONGEST_CODE = 15;

export function CouponField({ code, couponData, onCouponCodeSubmit, disabled }: CouponFieldProps) {
  const { t } = useTranslation("payment");
  const call = useCall(onCouponCodeSubmit);
  const isApplied = typeof couponData?.couponPrice === "number";
  const [typed, setTyped] = code;
  const submit = async () => {
    Keyboard.dismiss();
    if (!isApplied && !typed) return;
    const { state } = await call.start(isApplied ? "" : typed);
    // A refused code stays in the field, so that the learner can correct it.
    if (state === "success") setTyped("");
  };
  return (
    <ReductionField
      label={t("haveCouponCode")}
      placeholder={t("enterCouponCode")}
      applied={isApplied ? (couponData?.couponCode ?? "") : undefined}
      success={t("couponSuccessfullyApplied")}
      // `typed` is empty while a coupon is being removed. Errors aren't shown then, because the app removes
      // the coupon anyway.
      refusal={call.state === "error" && typed ? call.message : undefined}
      captionWidth="100%"
      typed={typed}
      isLoading={call.isLoading}
      disabled={disabled}
      maxLength={LONGEST_CODE}
      autoCapitalize="characters"
      autoCorrect={false}
      setFilteredValue={(text) => text.toUpperCase()}
      onType={(text) => {
        setTyped(text.trim());
        call.forget();
      }}
      onSubmit={submit}
    />
  );
}
