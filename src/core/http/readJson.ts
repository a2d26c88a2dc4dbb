const GAP = /[[,]\s*null\s*[,\]]/;

const isRecordOrGap = (one: unknown) => typeof one === "object" && !Array.isArray(one);

function closeGaps(value: unknown): void {
  if (typeof value !== "object" || value === null) return;
  if (Array.isArray(value) && value.every(isRecordOrGap)) {
    const records = value.filter((one) => one !== null);
    value.length = 0;
    for (const one of records) value.push(one);
  }
  for (const part of Object.values(value)) closeGaps(part);
}

/**
 * Reads an answer. The platform may leave a place in a list of records empty, which would hide all the others from
 * whoever reads them; among numbers, texts and lists it may stand for something.
 */
export function readJson(text: string): unknown {
  const value: unknown = JSON.parse(text);
  if (GAP.test(text)) closeGaps(value);
  return value;
}
