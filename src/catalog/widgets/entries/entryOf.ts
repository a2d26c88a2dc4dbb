import type { WidgetValues } from "../values";

/**
 * Caches the data of a widget. `construct` is only called again if one of the values in `names` has changed, so that
 * new data for one widget doesn't re-render the others.
 */
export function entryOf<Name extends keyof WidgetValues, Entry>(
  names: readonly Name[],
  construct: (values: Pick<WidgetValues, Name>) => Entry,
) {
  return () => {
    let last: { values: Pick<WidgetValues, Name>; entry: Entry } | undefined;
    return (values: Pick<WidgetValues, Name>): Entry => {
      const known = last;
      if (!known || names.some((name) => !Object.is(known.values[name], values[name])))
        last = { values, entry: construct(values) };
      return (last as NonNullable<typeof last>).entry;
    };
  };
}
