import { type CustomerConfig, getCustomerConfig } from "@/core/config";
import { describeError, KvoLogger } from "@/core/log";
import { localNotifications, type NotificationContent } from "@/platform/local-notifications";
import type { PushMessage } from "@/platform/push";

type Data = NonNullable<PushMessage["data"]>;

/**
 * Creates the notification for a push message. The notification contains the message's data, which is needed when the
 * learner presses the notification.
 */
function notificationOf(
  data: Data,
  { SCHOOL_ID, primaryColor }: Pick<CustomerConfig, "SCHOOL_ID" | "primaryColor">,
): NotificationContent {
  const title = data.title || "";
  const body = data.message || data.body || "";
  return {
    channelId: String(SCHOOL_ID),
    title,
    body,
    data: { link: "", title, body, ...data },
    color: primaryColor,
    picture: data.picture || undefined,
  };
}

/** The system doesn't show push messages while the app is in the foreground, so the app shows them itself. */
export async function onDisplayNotification({ data }: PushMessage): Promise<void> {
  if (!data) return console.log("A push message without data is not shown");
  try {
    const school = getCustomerConfig();
    await localNotifications.createChannel(String(school.SCHOOL_ID), school.NAME);
    await localNotifications.display(notificationOf(data, school));
  } catch (error) {
    KvoLogger.error("notifications", "onDisplayNotification", describeError(error));
  }
}
