import { act, fireEvent, render, screen } from "@testing-library/react";
import { alerts } from "@/platform/alerts";
import { Modal } from "./Modal";
import { OverlayHost } from "./OverlayHost";
import { Snackbar } from "./Snackbar";
import { showToast, Toast } from "./Toast";

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(() => {
    jest.runOnlyPendingTimers();
  });
  jest.useRealTimers();
});

test("only the last toast stays, also when the first came from plain code before anything was drawn", () => {
  showToast("No connection");
  render(<OverlayHost />);
  expect(screen.getByText("No connection")).toBeTruthy();
  act(() => Toast.showToast("Copied", { duration: 5000 }));
  expect(screen.queryByText("No connection")).toBeNull();
  // The first toast's time runs out; it must not take the second along.
  act(() => {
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

test("a message shows once, above an open modal", () => {
  render(
    <>
      <OverlayHost />
      <Modal visible>
        <p>Address</p>
      </Modal>
    </>,
  );
  act(() => showToast("Saved"));
  const dialog = screen.getByText("Address").closest('[role="dialog"]');
  expect(dialog?.contains(screen.getByText("Saved"))).toBe(true);
});

test("alerts wait for one another, and the pressed button's callback runs", () => {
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
