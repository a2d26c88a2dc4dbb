import { useState } from "react";
import { Keyboard } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { TextField } from "@/ui-mobile/fields";
import { FieldAction } from "./FieldAction";

interface WalletCreditsProps {
  creditsAvailable?: number;
  /** What is taken off the price now; empty for nothing. */
  creditsUsed?: number | null;
  /** 0 takes the credits off again. */
  validateWalletAmount: (amount: number) => Promise<{ message: string } | undefined>;
  /** What stands in the field. */
  onWalletCreditApply: (text: string) => void;
  disabled?: boolean;
}

/** Credits that the learner has at the school, in the place of money. */
export function WalletCredits(props: WalletCreditsProps) {
  const { creditsAvailable, creditsUsed, validateWalletAmount, onWalletCreditApply, disabled } = props;
  const { t } = useTranslation("payment");
  const [typed, setTyped] = useState("");
  const call = useCall(async (amount: number) => {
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
    if (!isApplied && !(amount > 0)) return;
    const { state } = await call.start(amount);
    if (isApplied && state === "success") type("");
  };
  const isRefused = call.state === "error";
  return (
    <TextField
      key={isApplied ? "applied" : "open"}
      label={t("walletCreditsLabel")}
      helperLabel={t("availableCredits", { walletCredits: creditsAvailable ?? 0 })}
      placeholder={t("invite:enterAmount")}
      defaultValue={isApplied ? String(creditsUsed) : typed}
      keyboardType="number-pad"
      returnKeyType="done"
      disabled={isApplied || call.isLoading}
      onChangeCallback={(text) => {
        type(text);
        call.forget();
      }}
      onSubmitEditing={submit}
      status={isRefused ? "error" : isApplied ? "success" : "basic"}
      caption={isRefused ? call.message : isApplied ? t("walletSuccessfull") : ""}
      captionIconName={
        isRefused ? iconConstants.alertCircular : isApplied ? iconConstants.checkCircle : undefined
      }
      captionWidth="80%"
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
