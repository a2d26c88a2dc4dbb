export interface Reply {
  status: number;
  type: string;
  body: string | Buffer;
  headers?: Record<string, string>;
  /** The last byte is never sent, to simulate a broken connection. */
  isCutOff?: boolean;
}

export const json = (value: unknown, status = 200): Reply => ({
  status,
  type: "application/json; charset=utf-8",
  body: JSON.stringify(value),
});

/** An error with a message that the app shows. Use the status 401 only for missing or invalid tokens. */
export const refuse = (status: number, message: string, more: object = {}): Reply =>
  json({ message, ...more }, status);

export const page = (html: string, status = 200): Reply => ({
  status,
  type: "text/html; charset=utf-8",
  body: html,
});

export const picture = (svg: string): Reply => ({
  status: 200,
  type: "image/svg+xml; charset=utf-8",
  body: svg,
});

export const bytes = (body: Buffer, type: string): Reply => ({ status: 200, type, body });
