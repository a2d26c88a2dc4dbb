import type { CustomerConfig } from "@/core/config";
import { t } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { sharing } from "@/platform/share";

type Names = Pick<CustomerConfig, "NAME" | "APP_PACKAGE_NAME">;

/** Opens the device's share menu with an invitation to the school. Shows an error if sharing isn't possible. */
export async function inviteTo({ NAME: schoolName, APP_PACKAGE_NAME: appPackageName }: Names): Promise<void> {
  const message = t("invite:referralShareMessage", { schoolName, appPackageName });
  if (!(await sharing.share(message))) alerts.alert(t("common:crashError"));
}
