/*
 * Checks how much padding a page gets around its column, and which widths the components inside it
 * are told. The tests set a size for the window, render a page whose content prints the value of a
 * hook, and then read that text and the page's style. The window must be set before the render,
 * because its size stays as the previous test left it.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Dimensions, StyleSheet, Text } from "react-native";
import { ListView } from "@/ui-mobile/lists";
import { AvailableWidth, PageScroll, useAvailableWidth, useBeside } from ".";

// After the render, lists start timers that measure their rows. With fake timers, these timers can't run after a test
// has ended.
beforeEach(() => jest.useFakeTimers());

/**
 * Changes the size inside `act`, so that components that are already mounted render again before
 * the next line of the test.
 */
const widen = (width: number) => {
  const size = { width, height: 800, scale: 1, fontScale: 1 };
  act(() => Dimensions.set({ window: size, screen: size }));
};

/**
 * Prints the available width, so that a test can read what the hook returns at this place in the
 * page.
 */
const Content = () => <Text>{useAvailableWidth()}</Text>;
const drawContent = () => <Content />;
/**
 * The two sides differ on purpose: `paddingLeft` overrides `padding`, so the page's own padding is
 * 4 on the left and 16 on the right. The column's padding must be added to each.
 */
const own = { padding: 16, paddingLeft: 4 };
const pages = {
  form: (
    <PageScroll testID="page" column="form" contentContainerStyle={own}>
      <Content />
    </PageScroll>
  ),
  text: (
    <PageScroll testID="page" contentContainerStyle={own}>
      <Content />
    </PageScroll>
  ),
  rows: <ListView testID="page" data={[1]} renderItem={drawContent} contentContainerStyle={own} />,
  grid: (
    <ListView testID="page" data={[1]} numColumns={2} renderItem={drawContent} contentContainerStyle={own} />
  ),
};

// For example, a form column is 640 wide. In a window of 1280 this leaves (1280 - 640) / 2 = 320
// on each side, so the paddings are 320 + 4 = 324 and 320 + 16 = 336. With an available width of
// 400 the column takes all of it and adds nothing.
test.each<[keyof typeof pages, number, number | undefined, number[]]>([
  // The kind of page, the window's width, and the available width if it is smaller than the window. Then the
  // expected left padding, right padding and content width.
  ["form", 360, undefined, [4, 16, 360]],
  ["form", 640, undefined, [4, 16, 640]],
  ["form", 1280, undefined, [324, 336, 640]],
  ["text", 1280, undefined, [284, 296, 720]],
  ["rows", 640, undefined, [4, 16, 640]],
  ["rows", 1280, undefined, [284, 296, 720]],
  ["rows", 1280, 400, [4, 16, 400]],
  ["grid", 1280, undefined, [4, 16, 1280]],
])("column of a %s page: window of %i, available width %s", (kind, window, room, expected) => {
  widen(window);
  // With an undefined value, the hook falls back to the width of the window.
  render(<AvailableWidth value={room}>{pages[kind]}</AvailableWidth>);
  // Where no column padding was added, the style has no `paddingRight`, so the general `padding`
  // stands in for it.
  const {
    padding,
    paddingLeft,
    paddingRight = padding,
  } = StyleSheet.flatten(screen.getByTestId("page").props.contentContainerStyle);
  const width = Number(screen.getByText(/\d/).props.children);
  expect([paddingLeft, paddingRight, width]).toEqual(expected);
});

test("a page's content stays mounted when the window gets another width", () => {
  widen(400);
  render(pages.rows);
  // Kept from before the window changes. `toBe` then compares identity, so the test fails if the
  // content was mounted anew, even if its text is right.
  const content = screen.getByText("400");
  widen(1280);
  expect(screen.getByText("720")).toBe(content);
});

/**
 * Prints the free space beside the column. For the default text column in a window of 1280 this is
 * (1280 - 720) / 2 = 280.
 */
const Beside = () => <Text>{useBeside()}</Text>;

test.each([
  [360, 0],
  [1280, 280],
])("in a window of %i, a carousel extends %i beyond the column on each side", (width, expected) => {
  widen(width);
  render(
    <PageScroll>
      <Beside />
    </PageScroll>,
  );
  expect(screen.getByText(String(expected))).toBeTruthy();
});
