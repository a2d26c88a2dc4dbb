export interface NotificationContent {
  channelId: string;
  title: string;
  body: string;
  /** Included in the events of this notification. */
  data: Record<string, string>;
  color?: string;
  /** URL of a picture, which is shown if the system supports it. */
  picture?: string;
}

export interface NotificationEvent {
  kind: "delivered" | "press";
  data: Record<string, string>;
}

/** Notifications that are created on the device by the app. Push messages are handled by `platform/push`. */
export interface LocalNotifications {
  createChannel(id: string, name: string): Promise<void>;
  display(content: NotificationContent): Promise<void>;
  subscribe(listener: (event: NotificationEvent) => void): () => void;
}
