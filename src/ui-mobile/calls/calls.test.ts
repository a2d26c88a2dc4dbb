/*
 * Pins down what the request hooks do when a response is slow, fails, or arrives after its screen
 * has closed. Many tests hold a response back with `answerLater`, check the state in between, and
 * then settle it. Drafts and pending requests outlive the component that started them, so those
 * tests mount the same hook repeatedly under one key and compare what each mount sees.
 */
import { act, renderHook } from "@testing-library/react-native";
import { createElement, type ReactNode } from "react";
import {
  forgetSendings,
  SignedInSince,
  useCall,
  useFurtherPages,
  useKeptForm,
  useKeptSending,
  useShownFlag,
} from ".";

/** A server response that arrives when the test calls `settle`. */
function answerLater<Answer>() {
  // A promise runs its executor synchronously, so `settle` is already the resolver when the
  // function returns. TypeScript can't see that, hence the initial value.
  let settle: (answer: Answer) => void = () => undefined;
  const answer = new Promise<Answer>((resolve) => {
    settle = resolve;
  });
  // The async `act` also flushes the state updates that follow the response, so a test can check
  // the result right after awaiting this.
  return { answer, settle: (value: Answer) => act(async () => settle(value)) };
}

describe("useCall", () => {
  // A returned object with a message counts as a failure, just like a rejection. A rejection with
  // null has no message to show, so the text is empty, but the state must still be `error`.
  test.each<[string, () => Promise<unknown>, object]>([
    ["succeeds if the operation returns nothing", async () => undefined, { state: "success", message: "" }],
    [
      "fails if the operation returns an error",
      async () => ({ message: "Too late" }),
      { state: "error", message: "Too late" },
    ],
    [
      "fails if the operation rejects with an error",
      () => Promise.reject({ message: "Too late" }),
      { state: "error", message: "Too late" },
    ],
    ["fails if the operation rejects with null", () => Promise.reject(null), { state: "error", message: "" }],
    [
      "fails if the operation throws synchronously",
      () => {
        // This throws before any promise exists, so handling rejections alone wouldn't catch it.
        throw { message: "No file" };
      },
      { state: "error", message: "No file" },
    ],
  ])("%s", async (_, operation, expected) => {
    const { result } = renderHook(() => useCall(operation as () => Promise<undefined>));
    await act(() => result.current.start());
    expect(result.current).toMatchObject(expected);
  });

  test("runs the operation once for two presses", async () => {
    const { answer, settle } = answerLater<undefined>();
    const operation = jest.fn(() => answer);
    const { result } = renderHook(() => useCall(operation));
    const press = () => result.current.start();
    let ends: ReturnType<typeof press>[] = [];
    act(() => {
      // Both presses use the function of the same render, so the hook can't rely on a rerender to
      // block the second. That one reports `loading` rather than the final result.
      ends = [press(), press()];
    });
    await settle(undefined);
    expect((await Promise.all(ends)).map(({ state }) => state)).toEqual(["success", "loading"]);
    expect(operation).toHaveBeenCalledTimes(1);
  });

  test("clears its error after the learner has signed in again", async () => {
    let since = 0;
    // The wrapper reads `since` whenever it renders, so raising it and rerendering acts as a new
    // sign-in.
    const wrapper = (props: { children: ReactNode }) =>
      createElement(SignedInSince, { value: since, ...props });
    const { result, rerender } = renderHook(() => useCall(async () => ({ message: "Sign in" })), { wrapper });
    await act(() => result.current.start());
    // A rerender with an unchanged `since` must keep the error.
    rerender({});
    expect(result.current.message).toBe("Sign in");
    since++;
    rerender({});
    expect(result.current).toMatchObject({ state: "none", message: "" });
  });
});

test("an upload that ends after its form was closed is added to the stored draft, but never creates a new one", async () => {
  // Each call mounts a new form under the same key. Its `first` comes from the stored draft, or
  // from `begun` if there is none.
  const open = () =>
    renderHook(() =>
      useKeptForm<{ title: string; picture?: string }>({
        key: "form of a post",
        begun: { title: "" },
        send: async () => undefined,
        finish: () => undefined,
        tell: () => undefined,
      }),
    );
  const left = open();
  act(() => left.result.current.write({ title: "Moon" }));
  left.unmount();
  // The form is already unmounted, but its draft still exists, so the picture is merged with the
  // title.
  left.result.current.write({ picture: "moon.png" });
  const again = open();
  expect(again.result.current.first).toEqual({ title: "Moon", picture: "moon.png" });
  // `send` resolves with undefined, which counts as success and ends the draft. The late write
  // then has nothing to join, and the next form starts with the empty title.
  await act(() => again.result.current.submit());
  left.result.current.write({ picture: "late.png" });
  expect(open().result.current.first).toEqual({ title: "" });
});

// After the name, the columns tell whether another learner takes over, whether the second form
// shows a pending request, and which messages are told in the end.
test.each([
  ["the same learner sees it as pending, and gets the result", false, true, ["No"]],
  ["another learner sees nothing of it", true, false, []],
])("a pending request of a closed form: %s", async (_, isAnother, isWaiting, told) => {
  const { answer, settle } = answerLater<{ message: string }>();
  const tell = jest.fn();
  const open = () =>
    renderHook(() =>
      useKeptSending(
        "form",
        () => answer,
        () => undefined,
        tell,
      ),
    );
  const first = open();
  act(() => void first.result.current.submit());
  first.unmount();
  // This call is the only difference between the two cases. Without it, the second form picks up
  // the request of the first.
  if (isAnother) forgetSendings();
  const second = open();
  expect(second.result.current.isSending).toBe(isWaiting);
  second.unmount();
  // Both forms are closed by now, yet the same learner must still be told the result, and only
  // once.
  await settle({ message: "No" });
  expect(tell.mock.calls.flat()).toEqual(told);
});

describe("useShownFlag", () => {
  const draw = () =>
    renderHook(({ given }: { given: boolean }) => useShownFlag(given), { initialProps: { given: false } });

  test.each([
    ["keeps the new value if the server accepts it", true, true],
    ["changes back if the server rejects it", false, false],
  ])("changes at once, ignores taps while the request is pending, and %s", async (_, isTaken, expected) => {
    const { answer, settle } = answerLater<boolean>();
    const send = jest.fn(() => answer);
    const { result } = draw();
    await act(async () => {
      void result.current[1](send);
      void result.current[1](send);
    });
    expect(result.current[0]).toBe(true);
    await settle(isTaken);
    expect(result.current[0]).toBe(expected);
    expect(send).toHaveBeenCalledTimes(1);
  });

  test("counts a double tap as one even after a fast response, and follows the caller's value", async () => {
    // The first tap is at 1000. The tap at 1200 is ignored although the first request has already
    // finished, while the one at 2000 counts. The limit thus lies between 200 and 1000
    // milliseconds.
    const clock = jest.spyOn(Date, "now").mockReturnValue(1000);
    const send = jest.fn(() => true);
    const { result, rerender } = draw();
    await act(() => result.current[1](send));
    rerender({ given: true });
    clock.mockReturnValue(1200);
    await act(() => result.current[1](send));
    expect([send.mock.calls.length, result.current[0]]).toEqual([1, true]);
    clock.mockReturnValue(2000);
    await act(() => result.current[1](send));
    expect([send.mock.calls.length, result.current[0]]).toEqual([2, false]);
    // The third tap has already set the flag to false. The caller first catches up with that and
    // then changes to true, which the flag must follow.
    rerender({ given: false });
    rerender({ given: true });
    expect(result.current[0]).toBe(true);
    clock.mockRestore();
  });
});

describe("useFurtherPages", () => {
  // Page 1 of 3 is loaded and has 10 items. The tests vary these values as a caller would after
  // loading or reloading.
  const list = { current: 1, total: 3, isLoading: false, count: 10 };
  const asked: number[] = [];
  // Holds only the latest request, because `ask` replaces it. A test that needs an older response
  // must take its `settle` beforehand.
  let page = answerLater<unknown>();
  const ask = (number: number) => {
    asked.push(number);
    page = answerLater();
    return page.answer;
  };
  const draw = (first = list) =>
    renderHook(({ count, ...pages }: typeof list) => useFurtherPages({ ...pages, ask }, count), {
      initialProps: first,
    });
  // The array is shared, so without this the pages of one test would be counted in the next.
  beforeEach(() => {
    asked.length = 0;
  });

  test("fetches each further page once, up to the last", async () => {
    const { result, rerender } = draw();
    expect(asked).toEqual([]);
    for (const current of [2, 3]) {
      // Lists fire `onEndReached` again whenever their length changes, even if only a spinner was added.
      await act(async () => result.current.onEndReached());
      await act(async () => result.current.onEndReached());
      expect(result.current.isWaiting).toBe(true);
      // `current` moves on before the response settles, which marks the page as arrived: page 2
      // brings the count to 20, page 3 to 30.
      rerender({ ...list, current, count: current * 10 });
      await page.settle(undefined);
    }
    // `current` now equals `total`, so there is no request for a page 4.
    await act(async () => result.current.onEndReached());
    expect(asked).toEqual([2, 3]);
    expect(result.current).toMatchObject({ isWaiting: false, hasFailed: false });
  });

  test("fetches the next page if a page added no items", async () => {
    const { result, rerender } = draw();
    await act(async () => result.current.onEndReached());
    // `current` is 2, but the count is still 10. A list that hasn't grown may not report its end
    // again, so the hook must go on to page 3 by itself.
    rerender({ ...list, current: 2 });
    expect(asked).toEqual([2, 3]);
  });

  test("fetches the next page if the list is empty after the first", async () => {
    // An empty list has nothing to scroll, so the request must start without `onEndReached`.
    draw({ ...list, count: 0 });
    expect(asked).toEqual([2]);
  });

  test("fetches the next page after loading if the end was reached meanwhile", async () => {
    const { result, rerender } = draw({ ...list, isLoading: true });
    // Reaching the end while loading sends nothing yet but is remembered until `isLoading` is
    // false.
    await act(async () => result.current.onEndReached());
    expect(asked).toEqual([]);
    rerender(list);
    expect(asked).toEqual([2]);
  });

  test("ignores a response for a list that was replaced", async () => {
    const { result, rerender } = draw();
    await act(async () => result.current.onEndReached());
    // This response belongs to the list that is about to be replaced. Since `current` is still 1
    // when it arrives, it would look like a failed page if the hook didn't ignore it.
    const { settle } = page;
    rerender({ ...list, isLoading: true, count: 0 });
    rerender({ ...list, count: 7 });
    await settle(undefined);
    expect(result.current.hasFailed).toBe(false);
    await act(async () => result.current.onEndReached());
    expect(asked).toEqual([2, 2]);
  });

  test("fetches a failed page again only on retry, or after the list was reloaded", async () => {
    const { result, rerender } = draw();
    await act(async () => result.current.onEndReached());
    // The response is undefined, as for a page that arrives. It counts as a failure because
    // `current` is still 1.
    await page.settle(undefined);
    await act(async () => result.current.onEndReached());
    expect([asked, result.current.hasFailed]).toEqual([[2], true]);
    await act(async () => result.current.retry());
    await page.settle(undefined);
    // The retry has failed, too. The reload alone causes the third request for page 2, without
    // another `onEndReached`.
    rerender({ ...list, isLoading: true });
    rerender(list);
    expect(asked).toEqual([2, 2, 2]);
  });
});
