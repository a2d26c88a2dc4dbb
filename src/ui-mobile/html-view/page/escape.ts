const signs: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

/** Escapes a text for use in HTML, either as text or in a quoted attribute. */
export const escapeHtml = (text: unknown): string =>
  String(text ?? "").replace(/[&<>"']/g, (sign) => signs[sign]);

/** Serialises a value as a literal for an inline script. A text in the value can't end the script element. */
export const scriptValue = (value: unknown): string =>
  JSON.stringify(value ?? null).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
