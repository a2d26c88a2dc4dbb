import { urls } from "@/core/constants";
import { unwrap } from "./envelope";
import { keysWithPrefix } from "./reading";
import { storage } from "./store";

/** Returns when a response was cached. Unreadable entries count as oldest, so they are deleted first. */
function ageOf(text: string): number {
  try {
    return (unwrap(text).data as { lastFetchTime?: number } | null)?.lastFetchTime ?? 0;
  } catch {
    return 0;
  }
}

/**
 * Deletes the oldest cached responses, which can be fetched again, until there is room for the given number of
 * characters.
 */
export function dropOldestAnswers(characters: number): void {
  const answers = keysWithPrefix(urls.API_BASE_URL).map((key) => {
    const text = storage.getString(key) ?? "";
    return { key, size: key.length + text.length, fetched: ageOf(text) };
  });
  answers.sort((first, second) => first.fetched - second.fetched);
  let freed = 0;
  for (const { key, size } of answers) {
    if (freed >= characters) return;
    freed += size;
    storage.delete(key);
  }
}
