/*
 * Checks in a browser DOM that messages and alerts requested by plain function calls reach the
 * screen, and that dialogs are named and closed correctly. The requests are kept outside React
 * until a mounted `OverlayHost`, or for messages an open `Modal`, renders them. Time is faked, so
 * a message stays until a test moves the clock or closes it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { alerts } from "@/platform/alerts";
import { WebFrame } from "@/platform/webview";
import { TopNavigation } from "@/ui-mobile/controls";
import { Button } from "@/ui-mobile/text";
import {
  type ColorTheme,
  ColorThemeProvider,
  getDarkColorTheme,
  getLightColorTheme,
} from "@/ui-mobile/theme";
import { Modal } from "./Modal";
import { OverlayHost } from "./OverlayHost";
import { Snackbar } from "./Snackbar";
import { showToast, Toast } from "./Toast";
import { useSnackbar } from "./useMessages";

beforeEach(() => jest.useFakeTimers());
// The message store belongs to its module and outlives a test. Running the pending timers hides a
// message that is still showing, such as "Undone", before the next test starts. This must come
// before the switch to real timers, which wouldn't run the faked timeouts.
afterEach(() => {
  act(() => {
    jest.runOnlyPendingTimers();
  });
  jest.useRealTimers();
});

test("a new toast replaces the previous one, even if that was requested before the first render", () => {
  showToast("No connection");
  render(<OverlayHost />);
  expect(screen.getByText("No connection")).toBeTruthy();
  act(() => Toast.showToast("Copied", { duration: 5000 }));
  expect(screen.queryByText("No connection")).toBeNull();
  // The first toast's timeout must not close the second toast.
  act(() => {
    // By now the store's default time of 2500 ms is over, but the second toast still has 1000 of
    // its 5000 ms left. The next step ends at 5500 ms.
    jest.advanceTimersByTime(4000);
  });
  expect(screen.getByText("Copied")).toBeTruthy();
  act(() => {
    jest.advanceTimersByTime(1500);
  });
  expect(screen.queryByText("Copied")).toBeNull();
});

test("a snackbar's button runs its action and closes it", () => {
  const undo = jest.fn();
  render(<OverlayHost />);
  act(() => Snackbar.show("Review deleted", { duration: 9000 }, { buttonText: "Undo", buttonAction: undo }));
  fireEvent.click(screen.getByRole("button", { name: "Undo" }));
  expect(undo).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Review deleted")).toBeNull();
});

test("a snackbar closes even if its `onHide` hides it again or shows another one", () => {
  render(<OverlayHost />);
  // The store removes the message before it calls `onHide`, so this nested hide can't start an
  // endless loop.
  act(() => Snackbar.show("Saved", { duration: 3000, onHide: Snackbar.hide }));
  act(() => {
    jest.advanceTimersByTime(3000);
  });
  expect(screen.queryByText("Saved")).toBeNull();
  // Hiding "Saved again" shows "Undone" from within `onHide`. The outer hide must leave that new
  // message alone.
  act(() => Snackbar.show("Saved again", { onHide: () => Snackbar.show("Undone") }));
  act(() => Snackbar.hide());
  expect(screen.getByText("Undone")).toBeTruthy();
});

test("a message is shown once, inside the open modal", () => {
  render(
    <>
      <OverlayHost />
      <Modal visible>
        <p>Address</p>
      </Modal>
    </>,
  );
  act(() => showToast("Saved"));
  // `getByText` throws if there are two matches, so this also proves that the host behind the
  // modal doesn't render a second copy.
  const dialog = screen.getByText("Address").closest('[role="dialog"]');
  expect(dialog?.contains(screen.getByText("Saved"))).toBe(true);
});

test.each([
  [
    "its bar",
    "Add a note",
    <Modal key="bar" visible>
      <TopNavigation title="Add a note" accessoryLeft={<Button>Close</Button>} />
    </Modal>,
  ],
  ["its label", "Jump to Date", <Modal key="label" visible aria-label="Jump to Date" />],
])("a dialog gets its accessible name from %s", (_, name, dialog) => {
  render(dialog);
  expect(screen.getByRole("dialog", { name })).toBeTruthy();
});

test("Escape inside a dialog's web page closes the dialog once", () => {
  const close = jest.fn();
  render(
    <Modal visible onClose={close}>
      <WebFrame source={{ html: "<p>Description</p>" }} />
    </Modal>,
  );
  const source = screen.getByTitle<HTMLIFrameElement>("page").contentWindow;
  // Key presses inside an iframe don't reach the outer document. The test therefore sends a
  // message about the key, with the frame's window as its source.
  act(() => void window.dispatchEvent(new MessageEvent("message", { data: { key: "Escape" }, source })));
  expect(close).toHaveBeenCalledTimes(1);
});

test("alerts are shown one after another, and the pressed button's callback is called", () => {
  const remove = jest.fn();
  alerts.alert("Delete the note?", "It cannot be brought back.", [
    { text: "Cancel", style: "cancel" },
    { text: "Delete", onPress: remove },
  ]);
  alerts.alert("Signed out");
  render(<OverlayHost />);
  expect(screen.queryByText("Signed out")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Delete" }));
  expect(remove).toHaveBeenCalledTimes(1);
  expect(screen.getByText("Signed out")).toBeTruthy();
  fireEvent.click(screen.getByRole("button", { name: "OK" }));
  expect(screen.queryByText("Signed out")).toBeNull();
});

test("a snackbar has the colours of the current theme, and styles given by the screen override the default", () => {
  function Screen() {
    const [show] = useSnackbar();
    return (
      <button type="button" onClick={() => show("Saved", { textStyle: { fontSize: 14 } })}>
        Save
      </button>
    );
  }
  const within = (colors: ColorTheme) => (
    <ColorThemeProvider theme={colors}>
      <Screen />
      <OverlayHost />
    </ColorThemeProvider>
  );
  const message = () => {
    // Each press replaces the previous message, so exactly one "Saved" is found even after the
    // theme has changed.
    fireEvent.click(screen.getByText("Save"));
    const text = screen.getByText("Saved");
    const box = getComputedStyle(text.parentElement as HTMLElement);
    const { fontSize, textAlign } = getComputedStyle(text);
    return { ground: box.backgroundColor, corner: box.borderTopLeftRadius, fontSize, textAlign };
  };
  // The font size comes from the screen's `textStyle`. The corner and the alignment are defaults,
  // which must survive when the two styles are merged.
  const shape = { corner: "8px", fontSize: "14px", textAlign: "start" };
  const token = "background-alternative-color-1";
  const view = render(within(getLightColorTheme({ [token]: "rgb(1, 2, 3)" })));
  expect(message()).toEqual({ ...shape, ground: "rgb(1, 2, 3)" });
  view.rerender(within(getDarkColorTheme({ [token]: "rgb(250, 251, 252)" })));
  expect(message()).toEqual({ ...shape, ground: "rgb(250, 251, 252)" });
});
