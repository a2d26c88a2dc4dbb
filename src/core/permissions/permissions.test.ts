/*
 * Checks the permission functions against a spied platform module. The tests set what `check` and
 * `request` answer, then compare the result of the function and the alert it may show. Call
 * records are cleared before each test, but answers set with `mockResolvedValue` stay in force.
 */
import { replaceConfig } from "@/core/config-state";
import { cameraAccessType } from "@/core/constants";
import { loadPageTexts } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { permissions } from "@/platform/permissions";
import { getCameraPermission } from "./camera";
import { getPhotoPermission, hasNotificationPermission } from "./rights";

beforeAll(loadPageTexts);

const { ATTACHMENTS_UPLOAD, QR_CODE_SCANNER } = cameraAccessType;
const check = jest.spyOn(permissions, "check");
const request = jest.spyOn(permissions, "request");
const alert = jest.spyOn(alerts, "alert").mockImplementation();
/**
 * Must return a promise, because the code under test calls `catch` on the result.
 */
const openSettings = jest.spyOn(permissions, "openSettings").mockResolvedValue();

beforeEach(() => jest.clearAllMocks());

test("the camera permission is requested the first time, and the app shows no alert if it is denied", async () => {
  // Since the check never says "granted", both calls go on to `request`, which grants the first
  // and denies the second. Only the answer "blocked" would lead to an alert.
  check.mockResolvedValue("denied");
  request.mockResolvedValueOnce("granted").mockResolvedValueOnce("denied");
  expect(await getCameraPermission(QR_CODE_SCANNER)).toBe(true);
  await expect(getCameraPermission(QR_CODE_SCANNER)).rejects.toThrow("Camera permissions not granted!");
  expect(alert).not.toHaveBeenCalled();
});

test.each([
  [QR_CODE_SCANNER, "Lotus Needs Camera Access to scan Qrcode."],
  [ATTACHMENTS_UPLOAD, "Lotus Needs Camera Access to scan documents and upload to your account."],
])("a blocked camera permission leads to the settings (purpose %s)", async (purpose, message) => {
  replaceConfig({ customerConfig: { NAME: "Lotus" } } as never);
  check.mockResolvedValue("denied");
  request.mockResolvedValueOnce("blocked");
  await expect(getCameraPermission(purpose)).rejects.toThrow("Camera permissions not granted!");
  const [title, text, buttons] = alert.mock.calls[0];
  expect([title, text]).toEqual(["Please allow Lotus to access your Camera.", message]);
  expect(buttons?.map((button) => button.text)).toEqual(["Settings", "Close"]);
  // The first button is the one for the settings, so pressing it must open them.
  buttons?.[0].onPress?.();
  expect(openSettings).toHaveBeenCalled();
});

test("the notification permission counts as denied if the system does not respond", async () => {
  check.mockResolvedValueOnce("granted").mockResolvedValueOnce("blocked").mockRejectedValueOnce("no service");
  const answers = [await hasNotificationPermission(), await hasNotificationPermission()];
  expect([...answers, await hasNotificationPermission()]).toEqual([true, false, false]);
});

// Relies on the tests running with an `OS` other than iOS, because only then does the function
// return before it asks the platform.
test("photos need no permission on Android", async () => {
  expect(await getPhotoPermission()).toBe(true);
  expect(check).not.toHaveBeenCalled();
});
