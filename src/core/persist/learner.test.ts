import { persist, storage } from "@/core/storage";
import { appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { persistBundle } from "./persistBundle";

const who: Bundle = {
  name: "who",
  getReducer:
    () =>
    (id = 0, { type, learner }) =>
      type === "learner" ? learner : id,
  getLearner: (id: number) => id,
};

/** Keeps what was taken last, and what a sign-in brings. */
const keeper = (name: string, more: Partial<Bundle>): Bundle => ({
  name,
  getReducer:
    () =>
    (state = { own: "none", device: "none" }, { type, value }) => {
      if (type === "take") return { own: value, device: value };
      return type === "learner" && value ? { ...state, own: value } : state;
    },
  persistActions: ["take", "takeLate"],
  persistFunc: (_, { own, device }, { type }) => {
    const items = [
      { key: `${name}:own`, value: own },
      { key: `${name}:device`, value: device },
    ];
    return type === "take" ? items : Promise.resolve(items);
  },
  ...more,
});

const open = () =>
  composeStore([
    who,
    keeper("whole", { learnerState: "all" }),
    keeper("part", { learnerState: { members: ["own"], stored: ["part:own"] } }),
    keeper("device", {}),
    appTimeBundle,
    persistBundle,
  ]);
const statesOf = (store: ReturnType<typeof open>) => {
  const { whole, part, device } = store.getState() as unknown as Record<string, object>;
  return { whole, part, device };
};

beforeEach(() => {
  storage.clearAll();
  jest.spyOn(console, "log").mockImplementation();
});

test.each([
  ["signing out", 1, 0, undefined, "none"],
  ["somebody else's sign-in", 1, 2, undefined, "none"],
  ["somebody else's sign-in that brings data", 1, 2, "new", "new"],
  ["a visitor's sign-in", 0, 1, undefined, "none"],
  ["a new sign-in of the same learner", 1, 1, undefined, "a"],
])("with %s what is the learner's starts afresh", (_, before, learner, value, own) => {
  const store = open();
  store.dispatch({ type: "learner", learner: before });
  store.dispatch({ type: "take", value: "a" });
  const seen = new Set<string>();
  store.subscribe(() => seen.add(JSON.stringify(statesOf(store))));
  store.dispatch({ type: "learner", learner, value });

  const isSame = before === learner;
  const expected = {
    whole: { own, device: isSame ? "a" : "none" },
    part: { own, device: "a" },
    device: { own: value ?? "a", device: "a" },
  };
  expect([...seen]).toEqual([JSON.stringify(expected)]);
  const kept = ["device:device", "device:own", "part:device"];
  expect(storage.getAllKeys().sort()).toEqual(
    isSame ? [...kept, "part:own", "whole:device", "whole:own"] : kept,
  );
});

test("what is ready only after its learner has left is not stored", async () => {
  const store = open();
  store.dispatch({ type: "learner", learner: 1 });
  store.dispatch({ type: "takeLate" });
  store.dispatch({ type: "learner", learner: 2 });
  await new Promise((resolve) => setTimeout(resolve));
  expect(storage.getAllKeys().sort()).toEqual(["device:device", "device:own"]);
  store.dispatch({ type: "takeLate" });
  await new Promise((resolve) => setTimeout(resolve));
  expect(persist.getValueSync("whole:own")).toBe("none");
});
