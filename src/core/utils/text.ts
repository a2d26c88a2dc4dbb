export const capitaliseText = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const capitaliseWords = (text: string): string => text.split(" ").map(capitaliseText).join(" ");

/** Returns the first word of a name with a capital letter. A name that starts with a space is returned unchanged. */
export function getUserFirstName(name: string): string {
  const first = /^\S+/.exec(name)?.[0];
  return first ? capitaliseText(first) : name;
}

/** Replaces consecutive matches of `pattern` (a regular expression) with a single `replacement`. */
export function matchAndReplaceValueInString(text: string, pattern: string, replacement: string): string {
  if (!text || !pattern || !replacement) return text;
  try {
    return text.replace(new RegExp(`(?:${pattern})+`, "g"), () => replacement);
  } catch (error) {
    console.log("matchAndReplaceValueInString", error);
    return "";
  }
}

const EMAIL = /^\w+(?:[.+-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,15}$/;

export const checkIsValidEmail = (text?: string | null): boolean => EMAIL.test(text?.trim() ?? "");

const URL_LIKE = /[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b/;

/** Whether a text looks like a link. This isn't a security check: "1.5" counts as a link, too. */
export const isValidUrl = (text?: string | null): boolean => URL_LIKE.test(text ?? "");

export function safeJsonParse<T = unknown>(text: string | null | undefined): T | null {
  try {
    return JSON.parse(text as string) as T;
  } catch {
    return null;
  }
}
