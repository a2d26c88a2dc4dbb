/*
 * Checks how the items that `persistFunc` returns end up in the storage. `writer` makes a bundle
 * that counts `test/write` actions, and `after` puts such bundles into a store and dispatches that
 * action once, so the tests only have to look at what the storage holds afterwards.
 */
import { persist, storage } from "@/core/storage";
import { appTimeBundle, type Bare, type Bundle, composeStore, type PersistItem } from "@/core/store";
import { persistBundle } from "./persistBundle";

declare global {
  interface StoreMessages {
    "test/write": Bare;
  }
}

beforeEach(() => {
  storage.clearAll();
  for (const name of ["log", "warn"] as const) jest.spyOn(console, name).mockImplementation();
});

const writer = (name: string, persistFunc: Bundle["persistFunc"]): Bundle => ({
  name,
  getReducer:
    () =>
    (count = 0, { type }) =>
      type === "test/write" ? count + 1 : count,
  persistActions: ["test/write"],
  persistVersion: 52,
  persistFunc,
});
const after = (...bundles: Bundle[]) => {
  const store = composeStore([...bundles, appTimeBundle, persistBundle]);
  return store.dispatch({ type: "test/write" });
};

test("stores the state after an action, in the order of the bundles", () => {
  after(
    writer("first", (name, state) => [
      { key: `${name}:data`, value: state },
      { key: "shared", value: "a" },
    ]),
    writer("second", () => [{ key: "shared", value: "b" }]),
  );
  // The count goes from 0 to 1, so a stored 1 shows that `persistFunc` got the state after the
  // action.
  expect(persist.getValueSync("first:data", 52)).toBe(1);
  expect(persist.getValueSync("shared", 52)).toBe("b");
});

// An item without a value, or with the value 0, deletes its key. A `*` covers all keys with a
// prefix only if it comes last, so `p:*` deletes two keys but `*x` just the key of that name.
test.each<[PersistItem, string[]]>([
  [{ key: "p:*" }, ["q", "*x"]],
  [{ key: "p:1", value: 0 }, ["p:2", "q", "*x"]],
  [{ key: "q", value: "" }, ["p:1", "p:2", "*x"]],
  [{ key: "*x" }, ["p:1", "p:2", "q"]],
  [{ key: "" }, ["p:1", "p:2", "q", "*x"]],
])("after storing the item %j, the keys are %j", (item, left) => {
  for (const key of ["p:1", "p:2", "q", "*x"]) persist.setValue(key, 1, 52);
  after(writer("bundle", () => [item]));
  expect(storage.getAllKeys().sort()).toEqual([...left].sort());
});

test("an error in one bundle affects neither the action nor the data of other bundles", async () => {
  const action = after(
    writer("throwing", () => {
      throw new Error("broken");
    }),
    writer("rejecting", () => Promise.reject(new Error("broken"))),
    writer("late", async () => [{ key: "late", value: 1 }]),
    writer("sound", () => [{ key: "sound", value: 1 }]),
  );
  expect(action).toEqual({ type: "test/write" });
  // The late item needs its promise to resolve first, so only `sound` is there right after the
  // dispatch.
  expect(storage.getAllKeys()).toEqual(["sound"]);
  await new Promise((resolve) => setTimeout(resolve));
  expect(storage.getAllKeys().sort()).toEqual(["late", "sound"]);
});
