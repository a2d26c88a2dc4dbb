/*
 * Runs `sendDraft` against an in-memory server whose entries are the `list` array, to show that a
 * draft is stored once even if its response gets lost. `write` puts the form's text into storage,
 * `send` reads it back and posts it, and `network` is changed between sends to decide how the next
 * ones fare. The note about an unconfirmed attempt survives from one send to the next, so the
 * order of the sends matters in each test.
 */
import type { ApiResult } from "@/core/http";
import { noteWithDraft, persist, storage } from "@/core/storage";
import { sendDraft } from "./sendOnce";

interface Entry {
  id: number;
  text: string;
}

const DRAFT = "list:draft";
const fail = (errorCode: number) => ({ error: { errorCode, errorMessage: "No" } });

/** Simulates a server with one list, and a form that stores its draft. */
function open(...list: Entry[]) {
  /** How the server handles the next requests. */
  const network = { post: "answered", isListUp: true, readsLeft: Number.POSITIVE_INFINITY };
  const known = () => list.map(({ id }) => id);
  const post = (text: string) => async (): Promise<ApiResult<Entry>> => {
    if (network.post === "refused") throw fail(422);
    if (network.post === "down") throw fail(500);
    const entry = { id: list.length + 1, text };
    list.push(entry);
    // The entry is already in the list when this is thrown. Neither 601 nor 500 lies between 400
    // and 499, so `sendOnce` can't tell the two cases apart and looks for the entry in both.
    if (network.post === "lost") throw fail(601);
    return { response: entry };
  };
  const write = (text: string) => void persist.setValue(DRAFT, { text });
  // The default is evaluated at each call, so it includes entries stored by earlier sends. With
  // null, `sendDraft` gets no `known` and has to call `readEqual` first.
  const send = async (ids: number[] | null = known()) => {
    const { text } = persist.getValueSync<{ text: string }>(DRAFT) ?? { text: "" };
    const readEqual = async () => {
      // While the list is down, `||` stops early and no read is used up. With `readsLeft` at 1,
      // the first read succeeds and the second one fails.
      if (!network.isListUp || network.readsLeft-- <= 0) throw fail(500);
      return list.filter((one) => one.text === text);
    };
    return sendDraft<Entry>({
      note: noteWithDraft(DRAFT),
      known: ids ?? undefined,
      post: post(text),
      readEqual,
    }).then(
      ({ response }) => response.id,
      ({ error }) => error.errorCode,
    );
  };
  return { list, network, write, send };
}

beforeEach(() => {
  storage.clearAll();
  jest.spyOn(console, "log").mockImplementation();
});

test.each([
  ["is found if its response got lost", "lost", 2],
  ["is reported as failed if the server did not receive it", "down", 500],
])("an entry with the same text as an earlier one %s", async (_, fate, expected) => {
  const { list, network, write, send } = open({ id: 1, text: "Thanks" });
  write("Thanks");
  network.post = fate;
  expect(await send()).toBe(expected);
  network.post = "answered";
  write("Thanks");
  expect(await send()).toBe(list.length);
});

test("a draft that may have been stored is looked up before it is sent again, and not sent while the lookup fails", async () => {
  const { list, network, write, send } = open({ id: 1, text: "Why?" });
  write("Why?");
  Object.assign(network, { post: "lost", isListUp: false });
  expect(await send()).toBe(601);
  expect(await send()).toBe(500);
  network.isListUp = true;
  // The list that the app has loaded by now contains entry 2, which is still recognized as the sent draft.
  expect(await send([1, 2])).toBe(2);
  expect(list).toHaveLength(2);
});

test("after an attempt that stored nothing, the next one is recognized by the entries that exist by then", async () => {
  const { list, network, write, send } = open({ id: 1, text: "Why?" });
  write("Why?");
  Object.assign(network, { post: "down", isListUp: false });
  expect(await send(null)).toBe(500);
  Object.assign(network, { post: "lost", isListUp: true });
  // The first attempt could not read the list, so its note matches no id. This attempt reads entry
  // 1 before posting, which makes entry 2 recognizable.
  expect(await send(null)).toBe(2);
  expect(list).toHaveLength(2);
});

test("if the list can't be read before the second attempt, its entry is recognized by the list before the first one", async () => {
  const { list, network, write, send } = open({ id: 1, text: "Why?" });
  write("Why?");
  network.post = "down";
  expect(await send(null)).toBe(500);
  // The first read looks for the entry of the first attempt. All later reads fail.
  Object.assign(network, { post: "lost", readsLeft: 1 });
  expect(await send(null)).toBe(601);
  Object.assign(network, { post: "answered", readsLeft: 1 });
  expect(await send(null)).toBe(2);
  expect(list).toHaveLength(2);
});

test("the same text written again is a new draft", async () => {
  const { list, network, write, send } = open();
  write("Why?");
  Object.assign(network, { post: "lost", isListUp: false });
  await send();
  write("");
  write("Why?");
  Object.assign(network, { post: "answered", isListUp: true });
  // A note left from the first attempt would have `newerThan` 0 and match entry 1, so the result
  // would be 1.
  expect(await send()).toBe(2);
  expect(list).toHaveLength(2);
});

test("if the app has not loaded the list, it is fetched first, and the entry is sent even if that fails", async () => {
  const { list, network, write, send } = open({ id: 1, text: "Thanks" });
  write("Thanks");
  network.post = "down";
  expect(await send(null)).toBe(500);
  network.post = "refused";
  expect(await send(null)).toBe(422);
  // If the note were still there, the next send would start with a lookup, which fails with 500
  // while the list is down.
  expect(noteWithDraft(DRAFT).read()).toBeUndefined();
  Object.assign(network, { post: "answered", isListUp: false });
  expect(await send(null)).toBe(2);
  expect(list).toHaveLength(2);
});
