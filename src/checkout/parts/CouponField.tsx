import { useState } from "react";
import { Keyboard } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { TextField } from "@/ui-mobile/fields";
import type { CouponData } from "../models/paymentModels";
import { FieldAction } from "./FieldAction";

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
  const isRefused = call.state === "error" && !isApplied;
  const caption = isApplied ? t("couponSuccessfullyApplied") : isRefused ? call.message : "";
  return (
    <TextField
      // The field keeps its own text, and the applied code takes its place.
      key={isApplied ? "applied" : "open"}
      label={t("haveCouponCode")}
      placeholder={t("enterCouponCode")}
      defaultValue={isApplied ? couponData?.couponCode : typed}
      maxLength={LONGEST_CODE}
      autoCapitalize="characters"
      autoCorrect={false}
      returnKeyType="done"
      disabled={isApplied || call.isLoading}
      setFilteredValue={(text) => text.toUpperCase()}
      onChangeCallback={(text) => {
        setTyped(text);
        call.forget();
      }}
      onSubmitEditing={submit}
      status={isRefused ? "error" : isApplied ? "success" : "basic"}
      caption={caption}
      captionIconName={
        isRefused ? iconConstants.alertCircular : isApplied ? iconConstants.checkCircle : undefined
      }
      captionWidth="100%"
      accessoryRight={() => (
        <FieldAction
          text={t(isApplied ? "common:remove" : "common:apply")}
          isLoading={call.isLoading}
          disabled={disabled || (!isApplied && !typed)}
          onPress={submit}
        />
      )}
    />
  );
}
