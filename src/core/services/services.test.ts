import { setToastPresenter, Toast } from "./toasts";
import { socketService } from "./webOnly";

test("a toast shows its message alone, an empty one when it has none", () => {
  const shown = jest.fn();
  setToastPresenter(shown);
  Toast({ message: "Saved", position: "top-right" });
  Toast({});
  expect(shown.mock.calls).toEqual([["Saved"], [""]]);
});

test("a socket command returns at once and is never answered", () => {
  const answer = jest.fn();
  expect(socketService.handleSocketActions({ command: "join" }, answer)).toBeUndefined();
  expect(answer).not.toHaveBeenCalled();
});
