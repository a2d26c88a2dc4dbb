import {
  type ComponentType,
  createContext,
  createElement,
  type ReactNode,
  useContext,
  useMemo,
  useSyncExternalStore,
} from "react";
import type { ActionName, AppStore, SelectorName } from "./types";

type Name = SelectorName | ActionName;
type PropName<N extends Name> = N extends `select${infer Rest}` ? Uncapitalize<Rest> : N;

/** The props that a view gets from the store, such as `userName` for "selectUserName". */
export type Connected<N extends Name> = {
  [Key in N as PropName<Key>]: Key extends SelectorName
    ? StoreSelectors[Key]
    : Key extends ActionName
      ? StoreActions[Key]
      : never;
};

const StoreContext = createContext<AppStore | null>(null);

export function StoreProvider({ store, children }: { store?: AppStore; children?: ReactNode }) {
  return <StoreContext.Provider value={store ?? null}>{children}</StoreContext.Provider>;
}

export function useAppStore(): AppStore {
  const store = useContext(StoreContext);
  if (!store) throw new Error("This view is drawn outside the store's provider");
  return store;
}

/**
 * Returns the selected values and the action creators with these names. The view renders again when one of the values
 * changes.
 */
export function useStore<const Names extends readonly Name[]>(...names: Names): Connected<Names[number]> {
  const store = useAppStore();
  // `names` is a new array at every render, so its joined text is the dependency of `useMemo`.
  const key = names.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: `key` contains the names
  const read = useMemo(() => createReader(store, names), [store, key]);
  return useSyncExternalStore(store.subscribe, read, read) as Connected<Names[number]>;
}

function createReader(store: AppStore, names: readonly string[]) {
  const members = store as unknown as Record<string, () => unknown>;
  const selected = names.filter((name) => name.startsWith("select"));
  const record: Record<string, unknown> = {};
  for (const name of names) {
    if (!members[name]) throw new Error(`No bundle has ${name}`);
    if (!selected.includes(name)) record[name] = members[name];
  }
  const props = selected.map((name) => [members[name], propName(name)] as const);
  let last: Record<string, unknown> | undefined;
  return () => {
    if (last && props.every(([select, prop]) => Object.is(select(), last?.[prop]))) return last;
    last = { ...record };
    for (const [select, prop] of props) last[prop] = select();
    return last;
  };
}

/** Prop name for a selector: "selectUserName" becomes "userName". */
export const propName = (name: string) => name.charAt(6).toLowerCase() + name.slice(7);

/** Passes selected values and action creators to a view, in addition to the props from its parent. */
export function connect<const Names extends readonly Name[], Props extends object>(
  ...args: [...names: Names, View: ComponentType<Props>]
): ComponentType<Omit<Props, keyof Connected<Names[number]>>> {
  const View = args[args.length - 1] as ComponentType<object>;
  const names = args.slice(0, -1) as unknown as Names;
  const ConnectedView = (own: object) => createElement(View, { ...own, ...useStore(...names) });
  ConnectedView.displayName = `connect(${View.displayName ?? View.name})`;
  return ConnectedView as ComponentType<Omit<Props, keyof Connected<Names[number]>>>;
}
