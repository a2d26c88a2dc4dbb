const GAP = /[[,]\s*null\s*[,\]]/;

const isRecordOrGap = (one: unknown) => typeof one === "object" && !Array.isArray(one);

const closeGaps = (_key: string, value: unknown): unknown =>
  Array.isArray(value) && value.every(isRecordOrGap) ? value.filter((one) => one !== null) : value;

/**
 * Reads an answer. The platform may leave a place in a list of records empty, which would hide all the others from
 * whoever reads them; among numbers, texts and lists it may stand for something.
 */
export const readJson = (text: string): unknown => JSON.parse(text, GAP.test(text) ? closeGaps : undefined);
