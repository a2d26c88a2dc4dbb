import { getCustomerConfig } from "@/core/config";
import { storagePermissionStatus } from "@/core/constants";
import { checkReadWritePermissionsForDirectory } from "@/core/files";
import { KvoLogger } from "@/core/log";
import { t } from "@/i18n";
import { permissions } from "@/platform/permissions";
import { type AlertButton, alert } from "@/ui-mobile/overlay";

const openSettings = () =>
  permissions.openSettings().catch(() => KvoLogger.warn("settings", "openSettings", "cannot open settings"));

/**
 * Explains why downloads can't be stored in the chosen folder. `canBeGranted` adds a button that opens the system
 * settings.
 */
function warn(problem: string, canBeGranted: boolean): void {
  const appname = getCustomerConfig().NAME;
  const settings: AlertButton = {
    text: t("grant_permission_open_settings"),
    onPress: () => void openSettings(),
  };
  const close: AlertButton = { text: t("grant_permission_cancel") };
  alert(t("storage_access_error_title", { appname }), problem, canBeGranted ? [settings, close] : [close]);
}

/**
 * Tests whether the app can write to a folder. `onGranted` is called if the learner has granted the permission
 * during the test.
 */
export async function testPlace(path: string, onGranted: () => void): Promise<void> {
  const { PERMISSION_GRANTED_WRITABLE, PERMISSION_GRANTED_NOT_WRITABLE } = storagePermissionStatus;
  try {
    const { permission, isGrantedNow } = await checkReadWritePermissionsForDirectory(path);
    if (permission === PERMISSION_GRANTED_NOT_WRITABLE) warn(t("permission_avail_but_write_fail"), true);
    else if (permission !== PERMISSION_GRANTED_WRITABLE)
      warn(t("grant_storage_access_msg", { appname: getCustomerConfig().NAME }), true);
    else if (isGrantedNow) onGranted();
  } catch {
    warn(t("error_checking_permissions"), false);
  }
}
