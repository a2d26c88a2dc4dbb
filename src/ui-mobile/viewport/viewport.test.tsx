/*
 * Scrolls a page past a view and checks when `InView` reports a change. Layout doesn't run in this
 * test, so `measure` is replaced by a function that derives positions from `offset`.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { InView, ViewportScroll } from ".";

type Report = (x: number, y: number, width: number, height: number, left: number, top: number) => void;

/**
 * This cancels out, because `locate` subtracts the origin's position from the view's.
 */
const TOP_OF_PAGE = 80;
const button = { top: 900, height: 40 };
let offset = 0;

/** Reports positions relative to the top of the screen, as phones do. They change when the page scrolls. */
function measure(this: View, report: Report) {
  const { top, height } = this.props.testID === "button" ? button : { top: 0, height: 0 };
  report(0, 0, 100, height, 0, TOP_OF_PAGE + top - offset);
}

test("a view reports when it enters and leaves the visible part of its page", () => {
  jest.spyOn(View.prototype as unknown as { measure: typeof measure }, "measure").mockImplementation(measure);
  const told: string[] = [];
  render(
    <ViewportScroll testID="page">
      <View>
        <InView
          testID="button"
          onViewportEnter={() => told.push("enter")}
          onViewportLeave={() => told.push("leave")}
        />
      </View>
    </ViewportScroll>,
  );
  const page = screen.getByTestId("page");
  fireEvent(page, "layout", { nativeEvent: { layout: { height: 600 } } });
  // The button spans 900 to 940 in a page 600 high, so it is visible for offsets above 300 and
  // below 940. Merely touching an edge, at 300 or 940, doesn't count.
  const toldAt = [0, 300, 301, 500, 939, 940, 939].map((y) => {
    // Must be set before the event, since the listeners measure while it is handled.
    offset = y;
    const size = { width: 100, height: 2000 };
    const layoutMeasurement = { width: 100, height: 600 };
    fireEvent.scroll(page, { nativeEvent: { contentOffset: { y }, contentSize: size, layoutMeasurement } });
    return told.length;
  });
  expect(told).toEqual(["enter", "leave", "enter"]);
  expect(toldAt).toEqual([0, 0, 1, 1, 1, 2, 3]);
});
