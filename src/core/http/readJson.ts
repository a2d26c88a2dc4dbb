const GAP = /[[,]\s*null\s*[,\]]/;

const isRecordOrGap = (one: unknown) => typeof one === "object" && !Array.isArray(one);

const closeGaps = (_key: string, value: unknown): unknown =>
  Array.isArray(value) && value.every(isRecordOrGap) ? value.filter((one) => one !== null) : value;

/**
 * Parses a response. The server sometimes sends null instead of an object in a list, which would break code that reads
 * the list, so such entries are removed. Null among numbers, texts or lists may have a meaning and is kept.
 */
export const readJson = (text: string): unknown => JSON.parse(text, GAP.test(text) ? closeGaps : undefined);
