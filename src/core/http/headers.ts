export type Headers = Record<string, string>;

/** Later layers win. Names are compared without regard to case, or both values would be sent as one. */
export function layerHeaders(...layers: (Headers | undefined)[]): Headers {
  const result = new Map<string, [name: string, value: string]>();
  for (const layer of layers) {
    for (const [name, value] of Object.entries(layer ?? {})) {
      if (value !== undefined && value !== null) result.set(name.toLowerCase(), [name, value]);
    }
  }
  return Object.fromEntries(result.values());
}
