/*
 * Tests which texts `ErrorComponent` shows and which handler its button calls, by rendering it and
 * searching for the visible English words.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { loadPageTexts } from "@/i18n";
import { ErrorComponent } from ".";

// The tests look for translated texts, so these have to be loaded first.
beforeAll(loadPageTexts);

const general = "Something went wrong. Please try again after sometime.";

test("an error view without a readable reason shows a general message, and without an action no button", () => {
  render(<ErrorComponent errorBody={new Error("E42")} />);
  screen.getByText("Something went wrong here.");
  screen.getByText(general);
  expect(screen.queryByRole("button")).toBeNull();
});

// Both handlers are passed, and the counts show that one press reaches only `refresh`.
test("`refresh` takes precedence over the other action, and an empty label is replaced by the default", () => {
  const [refresh, other] = [jest.fn(), jest.fn()];
  render(
    <ErrorComponent errorBody="No seats" refresh={refresh} primaryButtonAction={other} buttonLabel="" />,
  );
  screen.getByText("No seats");
  fireEvent.press(screen.getByText("Try Again"));
  expect([refresh.mock.calls.length, other.mock.calls.length]).toEqual([1, 0]);
});
