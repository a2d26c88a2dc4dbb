const signs: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

/** A text as it stands, for a page's text or for an attribute in quotes. */
export const escapeHtml = (text: unknown): string =>
  String(text ?? "").replace(/[&<>"']/g, (sign) => signs[sign]);

/** A value as a literal for a script that runs in a page; no text in it can end the script element. */
export const scriptValue = (value: unknown): string =>
  JSON.stringify(value ?? null).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
