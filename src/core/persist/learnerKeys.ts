import { keysWithPrefix, readValue, writeValue } from "@/core/storage";
import type { Bundle } from "@/core/store";

const KNOWN = "learnerKeys";

const keysOf = ({ name, learnerState }: Bundle): readonly string[] => {
  if (!learnerState) return [];
  return learnerState === "all" ? [`${name}:*`] : learnerState.stored;
};

function readKnown(): string[] {
  const known = readValue(KNOWN);
  return Array.isArray(known) ? known.filter((key) => typeof key === "string") : [];
}

const withThoseOf = (known: readonly string[], bundles: readonly Bundle[]) => [
  ...new Set([...known, ...bundles.flatMap(keysOf)]),
];

/**
 * Stores which storage keys hold learner data. After a restart of the app, the learner may sign out before
 * all store bundles have joined, and the data of the missing store bundles must be found, too.
 */
export function noteLearnerKeys(bundles: readonly Bundle[]): void {
  const known = readKnown();
  const all = withThoseOf(known, bundles);
  if (all.length > known.length) writeValue(KNOWN, all);
}

const isUnder = (pattern: string, key: string) =>
  pattern.endsWith("*") ? key.startsWith(pattern.slice(0, -1)) : key === pattern;

/** Returns the storage keys that currently hold the learner's data. */
export function findLearnerKeys(bundles: readonly Bundle[]): string[] {
  const patterns = withThoseOf(readKnown(), bundles);
  return keysWithPrefix("").filter((key) => patterns.some((pattern) => isUnder(pattern, key)));
}
