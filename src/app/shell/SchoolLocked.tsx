import { getCustomerConfig } from "@/core/config";
import { useStore } from "@/core/store";
import { t } from "@/i18n";
import { type PageProps, useBackKey } from "@/navigation";
import { alerts } from "@/platform/alerts";
import { back } from "@/platform/back";
import { SchoolLock } from "@/ui-mobile/bars";
import { openContact } from "@/ui-mobile/overlay";

/** There is no screen to go back to, so the back button offers to close the app. */
function askToLeave(): boolean {
  alerts.alert(t("exit_app"), t("exit_app_question"), [{ text: t("OK"), onPress: back.exitApp }]);
  return true;
}

const openSupport = () =>
  openContact(
    `mailto:${getCustomerConfig().SUPPORT_EMAIL}?subject=${encodeURIComponent(t("access_deny_lock"))}`,
  );

/** Replaces all screens while the school has locked the learner out. */
export default function SchoolLocked(_: PageProps<"schoolLocked">) {
  const { doSignoutUser } = useStore("doSignoutUser");
  useBackKey(askToLeave);
  return <SchoolLock openSupport={openSupport} onUserSignOut={doSignoutUser} />;
}
