/*
 * Keeps values in the browser's `localStorage`, each wrapped in an envelope with its version and
 * the time of writing. Most methods pass through two guards: `inBrowser` checks that the storage
 * exists, and `attempt` turns an exception into a log message and a fallback value. Callers
 * therefore get the fallback instead of an error when the storage is full, blocked or holds
 * unreadable text.
 */
import { isValid, unwrap, wrap } from "@/core/storage";

// `localStorage` exists only in a browser. Anywhere else, the functions below only write a message to the log.
const browserStorage = () => localStorage;

async function inBrowser<Result, None>(use: () => Result, none: None): Promise<Result | None> {
  // `typeof` doesn't throw for a name that isn't declared, whereas reading `localStorage` directly
  // would.
  if (typeof localStorage !== "undefined") return use();
  console.log("localStorage is not available");
  return none;
}

/**
 * Catches only what `use` throws while it runs. A promise that is rejected later would get past
 * it, so `use` has to be synchronous.
 */
function attempt<Result, None>(failure: string, use: () => Result, none: None): Result | None {
  try {
    return use();
  } catch (error) {
    console.log(`${failure} error: ${error}`);
    return none;
  }
}

/** Returns the value under a key, or null. A value that is too old, or whose version isn't `version`, is removed. */
const read = (key: string, version?: number, maxAgeInHrs?: number) =>
  attempt(
    `Failed to get persisted data for key: ${key}`,
    () => {
      const text = browserStorage().getItem(key);
      if (!text) return null;
      const envelope = unwrap(text);
      // The age limit is in hours, and 0 sets no limit. The identity module reads the visitor's id
      // with 0, so that it doesn't expire.
      if (isValid(envelope, version, maxAgeInHrs)) return envelope.data;
      browserStorage().removeItem(key);
      return null;
    },
    null,
  );

const remove = (key: string, failure = `Failed to remove persisted data for key: ${key}`) =>
  attempt(failure, () => browserStorage().removeItem(key), undefined);

/**
 * Returns a new array, so keys can be removed while a caller loops over it. An empty prefix
 * matches every key, including keys that other code has stored.
 */
const keysWith = (prefix: string) => Object.keys(browserStorage()).filter((key) => key.startsWith(prefix));

/** Stores data that doesn't belong to a single school in the browser's `localStorage`. On phones, nothing is stored. */
export const localWebStorage = {
  setValue: (key: string, data: unknown, version?: number) =>
    inBrowser(
      () =>
        attempt(
          `Failed to persist data for key: ${key}`,
          () => browserStorage().setItem(key, wrap(data, version, Date.now())),
          undefined,
        ),
      undefined,
    ),
  getValue: (key: string, version?: number, maxAgeInHrs?: number) =>
    inBrowser(() => {
      console.log(`Persist getting ${key} version: ${version} maxAgeInHrs: ${maxAgeInHrs}`);
      return read(key, version, maxAgeInHrs);
    }, null),
  getValueSync: read,
  getMultiValues: async (_keys: readonly string[], _version?: number, _maxAgeInHrs?: number) => ({}),
  removeKey: (key: string) =>
    inBrowser(() => {
      console.log(`Persist removing ${key}`);
      return remove(key);
    }, undefined),
  removeAllKeysWithPrefix: (prefix: string) =>
    inBrowser(() => {
      console.log(`Persist removing ${prefix}`);
      const failure = `Failed to remove persisted data for prefix: ${prefix}`;
      // If the keys can't be listed, the loop gets an empty array. Each removal has its own guard,
      // so a key that fails doesn't stop the rest.
      for (const key of attempt(failure, () => keysWith(prefix), [])) remove(key, failure);
    }, undefined),
  getAllKeysWithPreix: (prefix: string) =>
    inBrowser(
      () => attempt(`Failed to get all keys with prefix,${prefix}`, () => keysWith(prefix), []),
      [] as string[],
    ),
  // Checks neither version nor age and removes nothing, so it also gives the time of a value that
  // `getValue` would reject. A missing key gives null; outside a browser the result is undefined.
  getTimestamp: (key: string) =>
    inBrowser(() => {
      console.log(`Persist getting timestamp for ${key}`);
      return attempt(
        `Failed to get timestamp for key: ${key}`,
        () => {
          const text = browserStorage().getItem(key);
          return text ? unwrap(text).ts : null;
        },
        null,
      );
    }, undefined),
};
