import { urls } from "@/core/constants";
import { unwrap } from "./envelope";
import { keysWithPrefix } from "./reading";
import { storage } from "./store";

/** When the platform gave an answer; one that can't be read is the first to go. */
function ageOf(text: string): number {
  try {
    return (unwrap(text).data as { lastFetchTime?: number } | null)?.lastFetchTime ?? 0;
  } catch {
    return 0;
  }
}

/** Gives up the oldest stored answers, which can be fetched again, until a write of that many characters fits. */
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
