/*
 * Checks in a DOM which actions stay in the row at a given window width, and what a press on an
 * action, a menu entry or a label does. The menu reads the window's width while it renders, so a
 * test must call `openAt` before `render`.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Dimensions } from "react-native";
import { ActionBar, type MenuAction, ResponsiveMenu } from ".";
import { slotsFor } from "./slots";

const titles = ["Like", "Comment", "Share", "Edit", "Delete", "Report"];
/**
 * Each entry has its own mock, so a test can tell which action ran.
 */
const entries = (count: number): MenuAction[] =>
  titles.slice(0, count).map((title) => ({ title, iconName: "Heart", action: jest.fn() }));

const openAt = (width: number) =>
  jest.spyOn(Dimensions, "get").mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
afterEach(() => jest.restoreAllMocks());

const buttons = () => screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));

test("shows more or fewer actions depending on the window's width", () => {
  // The widths lie on both sides of each break point: 410 gives 3 slots and 411 gives 4, 767 still
  // gives 4 and 768 gives 5, and from 1024 on there are 3 again.
  expect([410, 411, 767, 768, 1023, 1024, 1280].map(slotsFor)).toEqual([3, 4, 4, 5, 5, 3, 3]);
});

// Width 400 has 3 slots. Three actions fill them exactly, but with four the More button needs a
// slot itself, so two actions stay and two are folded.
test.each([
  { count: 3, width: 400, shown: ["Like", "Comment", "Share"] },
  { count: 4, width: 400, shown: ["Like", "Comment", "More"] },
  { count: 6, width: 800, shown: ["Like", "Comment", "Share", "Edit", "More"] },
  { count: 6, width: 400, responsive: false, shown: titles },
])("$count actions at $width", ({ count, width, responsive, shown }) => {
  openAt(width);
  render(<ResponsiveMenu list={entries(count)} responsive={responsive} />);
  expect(buttons()).toEqual(shown);
});

test("choosing an action in the overflow menu runs it once and closes the menu", async () => {
  openAt(400);
  const list = entries(6);
  render(<ResponsiveMenu list={list} />);
  fireEvent.click(screen.getByRole("button", { name: "More" }));
  fireEvent.click(await screen.findByRole("menuitem", { name: "Edit" }));
  await waitFor(() => expect(screen.queryByRole("menu")).toBeNull());
  // Edit is the fourth title. Its single, empty argument list shows that the action gets neither
  // the index nor the event.
  expect(list.map(({ action }) => (action as jest.Mock).mock.calls)).toEqual([[], [], [], [[]], [], []]);
});

test("a count or label beside an icon can be pressed like the icon, but the number 0 is hidden", () => {
  openAt(400);
  // The number 0 is falsy and draws no label, but the string "0" is truthy. With 12, the digits
  // left are 012.
  const list = entries(3).map((entry, place) => ({ ...entry, value: [0, "0", 12][place] }));
  const { container } = render(<ActionBar accessoryLeftList={list} />);
  expect(container.textContent?.replace(/[^0-9]/g, "")).toBe("012");
  fireEvent.click(screen.getByText("12"));
  expect(list[2].action).toHaveBeenCalledTimes(1);
});
