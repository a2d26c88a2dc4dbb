import { type CustomerConfig, getCustomerConfig } from "@/core/config";
import { describeError, KvoLogger } from "@/core/log";
import { localNotifications, type NotificationContent } from "@/platform/local-notifications";
import type { PushMessage } from "@/platform/push";

type Data = NonNullable<PushMessage["data"]>;

/** The notification that stands for a message. It carries the message's own data, for when it is pressed. */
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

/** The system shows no message while the app is in front, so the app does. */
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
