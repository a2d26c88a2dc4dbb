/*
 * Turns the typed text into an amount of credits and passes it to `validateWalletAmount`. Whether
 * credits are applied follows from `creditsUsed` alone, not from the outcome of the call. One
 * button serves both directions: `submit` sends the typed amount, or 0 if credits are applied.
 */
import { useState } from "react";
import { Keyboard } from "react-native";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { ReductionField } from "./ReductionField";

interface WalletCreditsProps {
  creditsAvailable?: number;
  /** Credits that are already deducted from the current price. */
  creditsUsed?: number | null;
  /** 0 removes the applied credits. */
  validateWalletAmount: (amount: number) => Promise<{ message: string } | undefined>;
  /** Called on every change of the text, not only when credits are applied. */
  onWalletCreditApply: (text: string) => void;
  disabled?: boolean;
}

/** Lets the learner pay a part of the price with wallet credits. */
export function WalletCredits(props: WalletCreditsProps) {
  const { creditsAvailable, creditsUsed, validateWalletAmount, onWalletCreditApply, disabled } = props;
  const { t } = useTranslation("payment");
  const [typed, setTyped] = useState("");
  const call = useCall(async (amount: number) => {
    // With 50 credits available, 80 is refused here without calling `validateWalletAmount`, and 50
    // passes. An unknown balance skips this check.
    if (creditsAvailable !== undefined && amount > creditsAvailable)
      return { message: t("invite:notSufficientError", { walletAmount: creditsAvailable }) };
    return validateWalletAmount(amount);
  });
  const isApplied = Boolean(creditsUsed);
  const type = (text: string) => {
    setTyped(text);
    onWalletCreditApply(text);
  };
  const submit = async () => {
    Keyboard.dismiss();
    const amount = isApplied ? 0 : Number(typed);
    // An empty text becomes 0 and an unreadable one NaN. `amount <= 0` would let NaN through,
    // because every comparison with NaN is false.
    if (!isApplied && !(amount > 0)) return;
    // Empties the text here and in the parent, so that the field doesn't reopen with the old
    // amount after the removal.
    if (isApplied) type("");
    await call.start(amount);
  };
  return (
    <ReductionField
      label={t("walletCreditsLabel")}
      helperLabel={t("availableCredits", { walletCredits: creditsAvailable ?? 0 })}
      placeholder={t("invite:enterAmount")}
      applied={isApplied ? String(creditsUsed) : undefined}
      success={t("walletSuccessfull")}
      refusal={call.state === "error" ? call.message : undefined}
      captionWidth="80%"
      typed={typed}
      isLoading={call.isLoading}
      disabled={disabled}
      keyboardType="number-pad"
      onType={(text) => {
        type(text);
        call.forget();
      }}
      onSubmit={submit}
    />
  );
}
