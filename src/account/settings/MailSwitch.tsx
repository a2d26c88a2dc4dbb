import { useState } from "react";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useShownFlag } from "@/ui-mobile/calls";
import { useSnackbar } from "@/ui-mobile/overlay";
import { ToggleWithLabel } from "@/ui-mobile/states";

/** Whether the school may write to the learner of its offers. It turns back when the platform refuses the change. */
export function MailSwitch() {
  const { t } = useTranslation("account");
  const store = useAppStore();
  const [showSnackbar] = useSnackbar();
  const { sharedIsNewsLetterSubscribed } = useStore("selectSharedIsNewsLetterSubscribed");
  const [isOn, flip] = useShownFlag(Boolean(sharedIsNewsLetterSubscribed));
  const [turns, setTurns] = useState(0);

  const send = async () => {
    const refusal = await store.doUpdateMarketingEmailSubscription(!isOn, store.selectSharedUserId());
    if (refusal) showSnackbar(refusal.message);
    return !refusal;
  };
  return (
    <ToggleWithLabel
      // The switch turns by itself, also when the tap does not count; a new one shows what holds.
      key={turns}
      label={t("marketingEmail")}
      initialState={isOn}
      onToggle={async () => {
        await flip(send);
        setTurns((count) => count + 1);
      }}
    />
  );
}
