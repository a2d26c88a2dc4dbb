/*
 * Tests the phone's `PdfView` without a native view. `open` renders it with default props, and the
 * tests then call the handlers that it passed to the `Pdf` element, as the native view would. What
 * they check is the props of that element and the calls that reach the callbacks.
 */
import { act, fireEvent, render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { PdfView, type PdfViewProps } from ".";

const Pdf = "Pdf" as unknown as ComponentType;
const nothing = () => undefined;

function open(more: Partial<PdfViewProps> = {}) {
  const props: PdfViewProps = {
    uri: "https://c.test/ndrm/88/Moss_uenc.pdf?sig=1",
    firstPage: 2,
    background: "#fff",
    onLoad: nothing,
    onPage: nothing,
    onLink: nothing,
    onFault: nothing,
    ...more,
  };
  const view = render(<PdfView {...props} />);
  const frame = view.root;
  // Looks the element up on each call, because a second download replaces it, along with its
  // handlers.
  const native = () => view.UNSAFE_getByType(Pdf).props as Record<string, (...args: unknown[]) => void>;
  return { ...view, props, frame, native };
}

test("at the end of a document, the last of several visible pages is reported", () => {
  const onPage = jest.fn();
  const { frame, native } = open({ onPage });
  fireEvent(frame, "layout", { nativeEvent: { layout: { width: 400, height: 750 } } });
  // At a width of 400, this page is 225 high. Half the view, 375, holds one such page with its gap
  // of 10, so page 11 of 12 in the middle already means the end, and page 9 doesn't.
  native().onLoadComplete(12, "", { width: 1600, height: 900 });
  native().onPageChanged(9, 12);
  native().onPageChanged(11, 12);
  // This page is about 566 high, more than half the view. None fits below the middle, so page 11
  // is reported as it is.
  native().onLoadComplete(12, "", { width: 595, height: 842 });
  native().onPageChanged(11, 12);
  expect(onPage.mock.calls).toEqual([
    [9, 12],
    [12, 12],
    [11, 12],
  ]);
});

test("a new render doesn't reload the document, and its events reach the latest callbacks", () => {
  const onPage = jest.fn();
  const { rerender, props, native } = open();
  const before = native();
  rerender(<PdfView {...props} firstPage={7} background="#000" onPage={onPage} />);
  // The same props object shows that the memoized element was kept, so the new `firstPage` and
  // `background` didn't reach it.
  expect(native()).toBe(before);
  native().onPageChanged(3, 12);
  expect(onPage).toHaveBeenCalledWith(3, 12);
});

test("a cached file that can't be opened is downloaded again before an error is reported", () => {
  const onFault = jest.fn();
  const { native } = open({ onFault });
  // `PdfView.java` reports this error if it can't read the cached file.
  const refuse = () => act(() => native().onError(new Error("File not in PDF format or corrupted")));
  expect(native().source).toMatchObject({ cache: true });
  refuse();
  // The first error only switches the cache off. The changed key creates a new element, whose next
  // error is reported.
  expect([native().source, onFault.mock.calls]).toEqual([expect.objectContaining({ cache: false }), []]);
  refuse();
  expect(onFault).toHaveBeenCalledTimes(1);
});

test("the cached file is found under any signature, and errors don't contain the signature", () => {
  const onFault = jest.fn();
  const keptAs = ({ native }: ReturnType<typeof open>) =>
    (native().source as unknown as { cacheFileName?: string }).cacheFileName;
  const first = open({ onFault });
  // The name is built after the query is cut off, so both URLs give
  // `document_https___c.test_ndrm_88_Moss_uenc.pdf`.
  expect(keptAs(first)).toBe(keptAs(open({ uri: "https://c.test/ndrm/88/Moss_uenc.pdf?sig=2" })));
  expect(keptAs(open({ uri: "https://c.test/ndrm/89/Moss_uenc.pdf?sig=1" }))).not.toBe(keptAs(first));
  // Runs twice, once for each character. The first error starts the second download, and only the
  // second one reaches `onFault`; after a single round, the check below would have nothing to
  // examine.
  for (const _ of "12")
    act(() => first.native().onError(new Error("DownloadFailed:https://c.test/Moss.pdf?sig=1")));
  expect(JSON.stringify(onFault.mock.calls)).not.toContain("sig=1");
});

test("closing a document cancels its download without an error", () => {
  // `react-native-pdf` keeps the running download in `lastRNBFTask`. Cancelling it calls `onError`.
  const node = { lastRNBFTask: { cancel: jest.fn() } };
  const onFault = jest.fn();
  const props = {
    firstPage: 1,
    background: "#fff",
    onLoad: nothing,
    onPage: nothing,
    onLink: nothing,
    onFault,
  };
  const view = render(<PdfView uri="https://c.test/Moss.pdf" {...props} />, { createNodeMock: () => node });
  const { onError } = view.UNSAFE_getByType(Pdf).props as { onError(error: Error): void };
  // Uses up the second download, so that a later error would go straight to `onFault`.
  act(() => onError(new Error("File not in PDF format or corrupted")));
  // Must be read again before the unmount, because the first handler belongs to the replaced
  // element.
  const { onError: tell } = view.UNSAFE_getByType(Pdf).props as { onError(error: Error): void };
  view.unmount();
  tell(new Error("canceled"));
  expect([node.lastRNBFTask.cancel.mock.calls.length, onFault.mock.calls]).toEqual([1, []]);
});
