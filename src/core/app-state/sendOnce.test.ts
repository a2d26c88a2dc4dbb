import type { ApiResult } from "@/core/http";
import { storage } from "@/core/storage";
import { sendOnce } from "./sendOnce";

interface Answer {
  id: number;
  text: string;
}

/** A platform with one list, whose answers get lost on the way. */
function openPlatform(...list: Answer[]) {
  const network = { losesAnswers: false, isDown: false, refuses: 0 };
  const fail = (errorCode: number) => ({ error: { errorCode, errorMessage: "No" } });
  const post = (text: string) => async (): Promise<ApiResult<Answer>> => {
    if (network.isDown) throw fail(601);
    if (network.refuses) throw fail(network.refuses);
    const entry = { id: list.length + 1, text };
    list.push(entry);
    if (network.losesAnswers) throw fail(601);
    return { response: entry };
  };
  const send = (text: string, newest = list.length) =>
    sendOnce<Answer>({
      noteKey: "list:sent",
      text,
      newerThan: newest,
      post: post(text),
      find: async (newerThan) => {
        if (network.isDown) throw fail(601);
        return list.find((one) => one.text === text && one.id > newerThan);
      },
    }).then(
      ({ response }) => response.id,
      ({ error }) => error.errorCode,
    );
  return { list, network, send };
}

beforeEach(() => {
  storage.clearAll();
  jest.spyOn(console, "log").mockImplementation();
});

test("an entry whose answer got lost is found, and an equal one from earlier is not taken for it", async () => {
  const { list, network, send } = openPlatform({ id: 1, text: "Thanks" });
  network.losesAnswers = true;
  expect(await send("Thanks")).toBe(2);
  network.losesAnswers = false;
  expect(await send("Thanks")).toBe(3);
  expect(list).toHaveLength(3);
});

test("where nobody can tell, the next try looks first, also in the next life of the app", async () => {
  const { list, network, send } = openPlatform();
  network.isDown = true;
  expect(await send("Why?", 0)).toBe(601);
  // The request had arrived all the same.
  list.push({ id: 1, text: "Why?" });
  expect(await send("Why?", 0)).toBe(601);
  network.isDown = false;
  expect(await send("Why?", 1)).toBe(1);
  expect(list).toHaveLength(1);
});

test("what the platform has refused is new the next time", async () => {
  const { network, send } = openPlatform();
  network.refuses = 422;
  expect(await send("Why?")).toBe(422);
  expect(storage.getAllKeys()).toEqual([]);
  network.refuses = 0;
  expect(await send("Why?")).toBe(1);
});
