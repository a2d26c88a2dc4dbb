import { useRef, useState } from "react";
import { type Sent, useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useSnackbar } from "@/ui-mobile/overlay";
import { ToggleWithLabel } from "@/ui-mobile/states";

/** Switch for the school's marketing emails. After a rejected change, the switch shows the stored value again. */
export function MailSwitch() {
  const { t } = useTranslation("account");
  const store = useAppStore();
  const [showSnackbar] = useSnackbar();
  const { sharedIsNewsLetterSubscribed } = useStore("selectSharedIsNewsLetterSubscribed");
  const [refusals, setRefusals] = useState(0);
  const wanted = useRef(false);
  const isSending = useRef(false);

  /**
   * Sends the state of the switch to the server. If the learner turns the switch again while a request is pending,
   * the last state is sent after this request has ended.
   */
  const turn = async (isOn: boolean) => {
    wanted.current = isOn;
    if (isSending.current) return;
    isSending.current = true;
    const learner = store.selectSharedUserId();
    const isDue = () =>
      store.selectSharedUserId() === learner &&
      wanted.current !== Boolean(store.selectSharedIsNewsLetterSubscribed());
    let refusal: Awaited<Sent>;
    while (!refusal && isDue())
      refusal = await store.doUpdateMarketingEmailSubscription(wanted.current, learner);
    isSending.current = false;
    if (!refusal) return;
    showSnackbar(refusal.message);
    setRefusals((count) => count + 1);
  };
  return (
    <ToggleWithLabel
      // The switch keeps its own state. After a rejected change, a new key remounts the switch with the stored
      // value.
      key={refusals}
      label={t("marketingEmail")}
      initialState={Boolean(sharedIsNewsLetterSubscribed)}
      onToggle={(isOn) => void turn(isOn)}
    />
  );
}
