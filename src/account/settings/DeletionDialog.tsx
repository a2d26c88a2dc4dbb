/*
 * Connects the confirmation dialog to the store's deletion call. Accepting starts the call, the
 * accept button shows its progress, and the store receives one callback for each outcome to show
 * the matching message. Cancelling and closing only hide the dialog.
 */
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { ConfirmationModal } from "@/ui-mobile/dialogs";
import { useSnackbar } from "@/ui-mobile/overlay";
import type { DialogProps } from "./SettingsDialog";

/**
 * Asks for confirmation before the account is deleted. The deletion also signs the learner out, which opens the
 * first screen.
 */
export function DeletionDialog({ isVisible, close }: DialogProps) {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const store = useAppStore();
  // Returns a function instead of showing the text at once, because the store decides later which
  // of the two messages is needed.
  const tell = (text: string) => () => showSnackbar(text, { duration: 2000 });
  const { isLoading, start } = useCall(() =>
    store.doDeleteUser(store.selectSharedUserId(), tell(t("deleteSuccess")), tell(t("deleteFailure"))),
  );
  const accept = async () => {
    const { state } = await start();
    // The dialog stays open if the call is still reported as loading, and closes on any other
    // state.
    if (state !== "loading") close();
  };
  return (
    <ConfirmationModal
      isVisible={isVisible}
      title={t("deleteAccount")}
      confirmationTitle={t("deleteAccount")}
      confirmationMessage={t("deleteAccountDescription")}
      svg="discard"
      onCancelText={t("noDiscard")}
      onCancel={close}
      onCloseModal={close}
      onAcceptText={t("yesDelete")}
      onAccept={accept}
      isAcceptButtonIsInProgress={isLoading}
    />
  );
}
