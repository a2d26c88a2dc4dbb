export interface NotificationContent {
  channelId: string;
  title: string;
  body: string;
  /** Comes back with the events of this notification. */
  data: Record<string, string>;
  color?: string;
  /** Address of a picture, shown where the system can. */
  picture?: string;
}

export interface NotificationEvent {
  kind: "delivered" | "press";
  data: Record<string, string>;
}

/** Notifications that the app itself shows. */
export interface LocalNotifications {
  createChannel(id: string, name: string): Promise<void>;
  display(content: NotificationContent): Promise<void>;
  /** Returns the way to unsubscribe. */
  subscribe(listener: (event: NotificationEvent) => void): () => void;
}
