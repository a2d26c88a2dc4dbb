/*
 * Builds the list of settings and holds the dialogs that some rows open. Other rows navigate to a
 * page. The school's settings, the learner's account and the platform decide which rows appear.
 */
import { useState } from "react";
import { navigatorScreens as routes } from "@/core/constants";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigate } from "@/navigation";
import { device } from "@/platform/device";
import { Divider } from "@/ui-mobile/loading";
import { TextListItem } from "@/ui-mobile/states";
import { AddressDialog } from "./AddressDialog";
import { DeletionDialog } from "./DeletionDialog";
import { MailSwitch } from "./MailSwitch";
import { QualityDialog } from "./QualityDialog";
import type { settingsOf } from "./rules";

type Dialog = "address" | "quality" | "deletion";

/**
 * The rows of the settings screen. Settings that the school, the learner's account or the device doesn't support
 * have no row.
 */
export function SettingsRows({ settings }: { settings: ReturnType<typeof settingsOf> }) {
  const { t } = useTranslation("account");
  // One value for all three dialogs means that at most one is visible at a time. Undefined means
  // that none is.
  const [dialog, setDialog] = useState<Dialog>();
  const learner = useStore(
    "selectSharedIsUserLoggedIn",
    "selectSharedIsSocialLogin",
    "selectIsProfileBuilderEnabled",
  );
  // A learner who signed in through a social login gets no row for changing a password.
  const hasPassword = learner.sharedIsUserLoggedIn && !learner.sharedIsSocialLogin;
  const close = () => setDialog(undefined);

  // The order here is the order on screen. A row appears if its first value is truthy. The label
  // also serves as the React key, so two visible rows must not share the same text.
  const pages: [isShown: unknown, label: string, open: () => unknown][] = [
    [settings.hasSegments, t("switchSegment"), () => navigate(routes.SEGMENT, { isFromProfile: true })],
    [hasPassword, t("resetPassword"), () => navigate(routes.MODIFY_PASSWORD)],
    [
      learner.isProfileBuilderEnabled,
      t("editProfileField"),
      () => navigate(routes.PROFILE_BUILDER, { isEdit: true }),
    ],
    [true, t("myAddress"), () => setDialog("address")],
    [settings.hasInvoices, t("invoices"), () => navigate(routes.INVOICES)],
    [settings.hasSubscriptions, t("payment:subscriptions"), () => navigate(routes.SUBSCRIPTIONS)],
    [settings.hasRewards, t("invite:invite&Earn"), () => navigate(routes.INVITE)],
    [settings.hasRewards, t("myWallet"), () => navigate(routes.WALLET)],
    [!device.isIos, t("downloadLocation"), () => navigate(routes.DOWNLOAD_LOCATION)],
    [settings.hasDownloadQualities, t("selectDownloadQuality"), () => setDialog("quality")],
  ];
  // The dialogs stay in the tree and are only switched by `isVisible`, which lets a dialog finish
  // hiding after `close` and report it. The row for deleting the account exists only on iOS, while
  // the one for the download location exists everywhere else.
  return (
    <>
      {pages.map(([isShown, label, open]) =>
        isShown ? <TextListItem key={label} label={label} onPress={open} /> : null,
      )}
      <MailSwitch />
      <Divider variant="full-bleed" />
      {settings.hasSupport && (
        <TextListItem label={t("support")} onPress={() => navigate(routes.SUPPORT_TICKETS)} />
      )}
      {device.isIos && <TextListItem label={t("deleteAccount")} onPress={() => setDialog("deletion")} />}
      <AddressDialog isVisible={dialog === "address"} close={close} />
      <QualityDialog isVisible={dialog === "quality"} close={close} />
      <DeletionDialog isVisible={dialog === "deletion"} close={close} />
    </>
  );
}
