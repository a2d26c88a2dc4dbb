export type Headers = Record<string, string>;

/**
 * Merges headers; later ones override earlier ones. Names are compared case-insensitively, because `fetch` would
 * otherwise send both values joined as one header.
 */
export function layerHeaders(...layers: (Headers | undefined)[]): Headers {
  const result = new Map<string, [name: string, value: string]>();
  for (const layer of layers) {
    for (const [name, value] of Object.entries(layer ?? {})) {
      if (value !== undefined && value !== null) result.set(name.toLowerCase(), [name, value]);
    }
  }
  return Object.fromEntries(result.values());
}
