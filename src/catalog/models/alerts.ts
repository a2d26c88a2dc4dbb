/** What an alert says of its live class. */
export interface AlertData {
  title?: string;
  caption?: string;
  author?: string;
  author_image?: string;
}

/** A live class that starts soon or is running. */
export interface EventData {
  id: number;
  startTime: string;
  endTime: string;
  srcType: unknown;
  alertData: AlertData;
}
