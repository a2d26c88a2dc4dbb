/*
 * Checks what happens to a learner's data, in the state and in the storage, when the learner
 * changes. `open` composes a store from a fake sign-in bundle, three `keeper` bundles and
 * `persistBundle`, and returns helpers that dispatch the actions of a session. The storage
 * outlives a store, so a second call of `open` within a test acts as a restart of the app. It is
 * emptied before each test.
 */
import { notifications } from "@/core/constants";
import { type UserLoginStatus, userLoginStatus } from "@/core/identity";
import { persist, storage, writeValue } from "@/core/storage";
import { appTimeBundle, type Bare, type Bundle, composeStore } from "@/core/store";
import { persistBundle } from "./persistBundle";

declare global {
  interface StoreMessages {
    /** `isPending` means that the learner still has to enter a code. `value` is data that arrives with the sign-in. */
    "test/signedIn": { learner: number; isPending?: boolean; value?: string };
    "test/take": { value: string };
    "test/takeLate": Bare;
    "test/gaveUp": Bare;
  }
}

const { NOT_LOGGED_IN, LOGGED_IN_VERIFIED, LOGGED_IN_EMAIL_VERIFICATION_PENDING } = userLoginStatus;
const { USER_SIGNEDOUT, AUTH_TOKEN_EXPIRED } = notifications;

const nobody: { studentId: number; userLoginStatus: UserLoginStatus } = {
  studentId: 0,
  userLoginStatus: NOT_LOGGED_IN,
};
/**
 * Fake sign-in bundle. `restored` is its first state, so a store can start with a learner already
 * signed in, as after a restart of the app.
 */
const who = (restored: typeof nobody): Bundle => ({
  name: "authenticationData",
  getReducer:
    () =>
    (record = restored, action) => {
      if ([USER_SIGNEDOUT, AUTH_TOKEN_EXPIRED, "test/gaveUp"].includes(action.type)) return nobody;
      if (action.type !== "test/signedIn") return record;
      const status = action.isPending ? LOGGED_IN_EMAIL_VERIFICATION_PENDING : LOGGED_IN_VERIFIED;
      return { studentId: action.learner, userLoginStatus: status };
    },
  getLearner: ({ studentId }) => studentId,
});

/** Creates a store bundle whose state has the value of the last `test/take` or `test/signedIn` action. */
const keeper = (name: string, more: Partial<Bundle>): Bundle => ({
  name,
  getReducer:
    () =>
    (state = { own: "none", device: "none" }, action) => {
      if (action.type === "test/take") return { own: action.value, device: action.value };
      return action.type === "test/signedIn" && action.value ? { ...state, own: action.value } : state;
    },
  persistActions: ["test/take", "test/takeLate"],
  // Gives the same two items for both actions. For `test/takeLate` they come in a promise, so they
  // are ready only after the dispatch has returned.
  persistFunc: (_, { own, device }, { type }) => {
    const items = [
      { key: `${name}:own`, value: own },
      { key: `${name}:device`, value: device },
    ];
    return type === "test/take" ? items : Promise.resolve(items);
  },
  ...more,
});

const later = () => keeper("later", { learnerState: "all" });

const open = (learner?: number) => {
  // The three keepers differ in what belongs to the learner: everything in `whole`, only the
  // member and key for `own` in `part`, and nothing in `device`.
  const store = composeStore([
    who(learner ? { studentId: learner, userLoginStatus: LOGGED_IN_VERIFIED } : nobody),
    keeper("whole", { learnerState: "all" }),
    keeper("part", { learnerState: { members: ["own"], stored: ["part:own"] } }),
    keeper("device", {}),
    appTimeBundle,
    persistBundle,
  ]);
  const signIn = (learner: number, more?: { isPending?: boolean; value?: string }) =>
    store.dispatch({ type: "test/signedIn", learner, ...more });
  const take = (value: string) => store.dispatch({ type: "test/take", value });
  const leave = (type: typeof AUTH_TOKEN_EXPIRED | typeof USER_SIGNEDOUT | "test/gaveUp" | "test/takeLate") =>
    store.dispatch({ type });
  /** Ends the session as an "unauthorized" response does. */
  const endSession = () => {
    // The first action sets the learner's data aside. When the second arrives, nobody is signed in
    // any more, so it doesn't delete what was set aside.
    leave(AUTH_TOKEN_EXPIRED);
    leave(USER_SIGNEDOUT);
  };
  return { store, signIn, take, leave, endSession };
};
const statesOf = ({ store }: ReturnType<typeof open>) => {
  const { whole, part, device } = store.getState() as unknown as Record<string, object>;
  return { whole, part, device };
};
const own = () => persist.getValueSync("whole:own");
/**
 * Searches the raw text of all stored values, so it also finds data that is set aside under
 * another key.
 */
const isAnywhere = (value: string) =>
  storage.getAllKeys().some((key) => storage.getString(key)?.includes(value));

beforeEach(() => {
  storage.clearAll();
  jest.spyOn(console, "log").mockImplementation();
});

// A row holds a title, the learner before (0 for a visitor), the learner after (0 for signing out,
// -1 for an expired session), the data that arrives with the sign-in, and the value of `own` that
// is expected in `whole` and `part`.
test.each([
  ["signing out", 1, 0, undefined, "none"],
  ["the end of a session", 1, -1, undefined, "none"],
  ["somebody else's sign-in", 1, 2, undefined, "none"],
  ["somebody else's sign-in that brings data", 1, 2, "new", "new"],
  ["a visitor's sign-in", 0, 1, undefined, "none"],
  ["a new sign-in of the same learner", 1, 1, undefined, "a"],
])("the learner's data is reset if the learner has changed: %s", (_, before, learner, value, expectedOwn) => {
  const app = open();
  if (before) app.signIn(before);
  app.take("a");
  const seen = new Set<string>();
  // Collects the distinct states that subscribers see. Exactly one is expected below, so the reset
  // and the change of learner must reach them together, with no state in between that still shows
  // old data.
  app.store.subscribe(() => seen.add(JSON.stringify(statesOf(app))));
  if (learner > 0) app.signIn(learner, { value });
  else app.leave(learner ? AUTH_TOKEN_EXPIRED : USER_SIGNEDOUT);

  const isSame = before === learner;
  const expected = {
    whole: { own: expectedOwn, device: isSame ? "a" : "none" },
    part: { own: expectedOwn, device: "a" },
    device: { own: value ?? "a", device: "a" },
  };
  expect([...seen]).toEqual([JSON.stringify(expected)]);
  // These keys don't belong to the learner and survive the change. Keys set aside after an expired
  // session are left out of the comparison.
  const kept = ["device:device", "device:own", "part:device"];
  const found = storage.getAllKeys().filter((key) => !key.startsWith("setAside"));
  expect(found.sort()).toEqual(isSame ? [...kept, "part:own", "whole:device", "whole:own"] : kept);
});

/** Steps for the test below, which runs them after the session of learner 1 has ended. */
const steps = {
  "1 signs in": (app) => app.signIn(1),
  "1 has begun to sign in": (app) => app.signIn(1, { isPending: true }),
  "2 signs in": (app) => app.signIn(2),
  "2 has begun to sign in": (app) => app.signIn(2, { isPending: true }),
  "that is given up": (app) => app.leave("test/gaveUp"),
  "they sign out": (app) => app.leave(USER_SIGNEDOUT),
  "another request is refused": (app) => app.endSession(),
  "a visitor takes something": (app) => app.take("b"),
} satisfies Record<string, (app: ReturnType<typeof open>) => unknown>;

test.each<[(keyof typeof steps)[], boolean]>([
  [["1 signs in"], true],
  [["another request is refused", "a visitor takes something", "1 signs in"], true],
  [["1 has begun to sign in", "that is given up", "1 signs in"], true],
  [["2 has begun to sign in", "that is given up", "1 signs in"], true],
  [["2 signs in"], false],
  [["2 has begun to sign in", "2 signs in"], false],
  [["2 signs in", "they sign out", "1 signs in"], false],
  [["1 signs in", "they sign out"], false],
])("after an expired session and the steps %j, the learner's data is restored: %s", (happened, isBack) => {
  const app = open();
  app.signIn(1);
  app.take("a");
  app.endSession();
  // These keys hold "a" too but aren't the learner's. They are deleted so that a later match can
  // only come from learner data.
  for (const key of ["device:own", "device:device", "part:device"]) storage.delete(key);
  expect([own(), isAnywhere('"a"')]).toEqual([null, true]);

  for (const step of happened) steps[step](app);
  expect([own(), isAnywhere('"a"')]).toEqual([isBack ? "a" : null, isBack]);
});

test("data of bundles that join later is kept after an expired session, too, even if the app is restarted", () => {
  const first = open();
  first.signIn(1);
  first.store.join([later()]);
  first.take("a");

  // The session ends before the later store bundles have joined, and then the app is restarted.
  const second = open(1);
  // This store doesn't have the `later` bundle, so the keys of that bundle can be found only
  // through the stored list of learner keys.
  second.endSession();
  const third = open();
  third.store.join([later()]);
  expect(persist.getValueSync("later:own")).toBeNull();
  third.signIn(1);
  expect(persist.getValueSync("later:own")).toBe("a");
  third.leave(USER_SIGNEDOUT);
  expect(storage.getAllKeys().filter((key) => key.includes("later:"))).toEqual([]);
});

test.each([7, { a: 1 }, [null, 3]])(
  "the app still works if the stored list of the learner's keys is %j",
  (damaged) => {
    // None of these is a list of strings: 7 and the object are read as an empty list, and the
    // array loses both its members.
    writeValue("learnerKeys", damaged);
    const app = open(1);
    app.store.join([later()]);
    app.take("a");
    app.leave(USER_SIGNEDOUT);
    expect(own()).toBeNull();
  },
);

test("data that is ready only after its learner has left is not stored", async () => {
  const app = open();
  app.signIn(1);
  app.leave("test/takeLate");
  app.signIn(2);
  await new Promise((resolve) => setTimeout(resolve));
  // `part:device` is missing as well, so late items of a bundle with learner data are dropped
  // altogether.
  expect(storage.getAllKeys().sort()).toEqual(["device:device", "device:own"]);
  // The same action is stored if learner 2 stays. The value is "none", because `test/takeLate`
  // doesn't change the state.
  app.leave("test/takeLate");
  await new Promise((resolve) => setTimeout(resolve));
  expect(own()).toBe("none");
});

test.each([
  ["1 signs in", ["the visitor's"]],
  ["1 signs in, who had left something there", ["the visitor's", "1's edit", "1's"]],
  ["2 signs in, and 1 had left something there", ["the visitor's"]],
])("drafts of a visitor: %s and finds %j, one after the other", (happened, words) => {
  const app = open();
  const key = "whole:draft:post:5";
  // The wording of the row chooses the steps, here and at the sign-in below.
  if (happened.includes("had left")) {
    app.signIn(1);
    persist.setValue(key, { message: "1's edit", draft: { message: "1's", draft: null } });
    app.endSession();
  }
  expect(persist.getValueSync(key)).toBeNull();
  persist.setValue(key, { message: "the visitor's", draft: null });
  app.signIn(happened.startsWith("1") ? 1 : 2);
  const found: string[] = [];
  type Draft = { message: string; draft: Draft | null };
  // Follows the chain of nested drafts from the newest to the oldest. If learner 1 returns to an
  // older draft, the visitor's draft holds "1's edit", which in turn holds "1's".
  for (let one = persist.getValueSync<Draft>(key); one; one = one.draft) found.push(one.message);
  expect(found).toEqual(words);
  app.leave(USER_SIGNEDOUT);
  expect(isAnywhere("visitor") || isAnywhere("1's")).toBe(false);
});
