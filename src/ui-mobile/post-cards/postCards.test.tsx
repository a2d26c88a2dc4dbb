/*
 * Checks what a user sees of a post's like count and bookmark, and where long titles are split.
 * The post tests render through `draw`, which puts mock handlers before the given props so that a
 * test can override them. Rerendering keeps the component's state, which the bookmark tests rely
 * on.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { loadPageTexts } from "@/i18n";
import { TitleCard, type TitleCardProps } from ".";
import { introduceSpaceIfNotPresent } from "./introduceSpaceIfNotPresent";

beforeAll(loadPageTexts);

/**
 * `queryByText` returns null instead of throwing, so absent texts can be checked too.
 */
const shows = (...texts: string[]) => texts.map((text) => screen.queryByText(text) !== null);

describe("a post", () => {
  const calls = { onHandleLike: jest.fn(() => true), onHandleBookmark: jest.fn(async () => true) };
  beforeEach(() => jest.clearAllMocks());
  const draw = (props: TitleCardProps) => <TitleCard showLike {...calls} {...props} />;
  const isBookmarked = () => screen.getByRole("button", { name: "Bookmark" }).props["aria-pressed"];
  const tapBookmark = () => fireEvent.press(screen.getByRole("button", { name: "Bookmark" }));

  test("shows its number of likes, or the label if there is no number", () => {
    const { rerender } = render(draw({ likeCount: "0" }));
    expect(shows("0", "Like", "Share", "Comment")).toEqual([true, false, true, false]);
    rerender(draw({}));
    expect(shows("Like")).toEqual([true]);
  });

  test("shows a bookmark at once, ignores taps while it is being saved, and removes it if saving fails", async () => {
    const { rerender } = render(draw({ isBookmarked: false }));
    // Only the first save fails. The call count below shows that the second tap started no other.
    calls.onHandleBookmark.mockImplementationOnce(async () => false);
    tapBookmark();
    expect(isBookmarked()).toBe(true);
    rerender(draw({ isBookmarked: false }));
    tapBookmark();
    expect(isBookmarked()).toBe(true);
    // Lets the pending save settle inside `act`, so that its state update is applied before the
    // checks.
    await act(async () => undefined);
    expect(calls.onHandleBookmark).toHaveBeenCalledTimes(1);
    expect(isBookmarked()).toBe(false);
  });

  test("only follows the props for its bookmark with `enableAsyncLikeAndBookmarkStatus`", async () => {
    const { rerender } = render(draw({ enableAsyncLikeAndBookmarkStatus: true }));
    tapBookmark();
    await act(async () => undefined);
    // The handler was called, but the icon waits for the new prop.
    expect([calls.onHandleBookmark.mock.calls.length, isBookmarked()]).toEqual([1, false]);
    rerender(draw({ enableAsyncLikeAndBookmarkStatus: true, isBookmarked: true }));
    expect(isBookmarked()).toBe(true);
  });
});

// In the fourth row, the first emoji occupies indexes 35 and 36. A cut at 36 would split it, so
// the cut moves to 37. A short title without a space gets one at its end.
test.each([
  ["Moss and lichen", "Moss and lichen"],
  ["Lichens", "Lichens "],
  ["x".repeat(40), `${"x".repeat(36)} xxxx`],
  [`${"x".repeat(35)}🌱🌱`, `${"x".repeat(35)}🌱 🌱`],
  [undefined, " "],
])("a title can wrap even if it begins with a long word: %j", (title, expected) => {
  expect(introduceSpaceIfNotPresent(title)).toBe(expected);
});
