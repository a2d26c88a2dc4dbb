import { useState } from "react";
import { Keyboard } from "react-native";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import type { CouponData } from "../models/paymentModels";
import { ReductionField } from "./ReductionField";

interface CouponFieldProps {
  couponData: Partial<CouponData> | null;
  /** An empty code takes the coupon off. */
  onCouponCodeSubmit: (code: string) => Promise<{ message: string } | undefined>;
  /** Nothing else may change meanwhile. */
  disabled?: boolean;
}

const LONGEST_CODE = 15;

/** A code that lowers the price. */
export function CouponField({ couponData, onCouponCodeSubmit, disabled }: CouponFieldProps) {
  const { t } = useTranslation("payment");
  const call = useCall(onCouponCodeSubmit);
  const isApplied = typeof couponData?.couponPrice === "number";
  const [typed, setTyped] = useState("");
  const submit = async () => {
    Keyboard.dismiss();
    if (!isApplied && !typed) return;
    const { state } = await call.start(isApplied ? "" : typed);
    // A refused code can be mended.
    if (state === "success") setTyped("");
  };
  return (
    <ReductionField
      label={t("haveCouponCode")}
      placeholder={t("enterCouponCode")}
      applied={isApplied ? (couponData?.couponCode ?? "") : undefined}
      success={t("couponSuccessfullyApplied")}
      // Of a typed code alone: one that was to be taken off is off, whatever came of the question.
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
