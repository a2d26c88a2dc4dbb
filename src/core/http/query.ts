/** Query parameters. They are sent in the order of the object's keys. Parameters without a value are left out. */
export type QueryParams = Record<string, unknown>;

/** Arrays are sent as `name[]`, once for each value, and members of objects as `name[member]`. */
function pairsOf(name: string, value: unknown): string[] {
  if (value === undefined || value === null) return [];
  if (value instanceof Date) return pairsOf(name, value.toISOString());
  if (Array.isArray(value)) return value.flatMap((item) => pairsOf(`${name}[]`, item));
  if (typeof value === "object")
    return Object.entries(value).flatMap(([member, inner]) => pairsOf(`${name}[${member}]`, inner));
  return [`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`];
}

export function withQuery(url: string, params: QueryParams = {}): string {
  const query = Object.entries(params)
    .flatMap(([name, value]) => pairsOf(name, value))
    .join("&");
  const [address] = url.split("#", 1);
  if (!query) return address;
  return `${address}${address.includes("?") ? "&" : "?"}${query}`;
}
