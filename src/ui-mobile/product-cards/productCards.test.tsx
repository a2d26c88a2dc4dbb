import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { loadPageTexts } from "@/i18n";
import { MediaCard, ProfileCard, TitleCard, type TitleCardProps, WideCard } from ".";
import { introduceSpaceIfNotPresent } from "./introduceSpaceIfNotPresent";

beforeAll(loadPageTexts);

/** Without a picture the title would stand in its place as well. */
const image = "https://pictures.test/moss";

const shows = (...texts: string[]) => texts.map((text) => screen.queryByText(text) !== null);

test.each([
  [undefined, [true, false]],
  [0, [true, true]],
  [40, [false, true]],
])("a wide card with progress %s shows description and bar: %j", (progressBarPercentage, expected) => {
  render(<WideCard title="Moss" description="Green" {...{ progressBarPercentage }} />);
  expect([...shows("Green"), screen.queryByRole("progressbar") !== null]).toEqual(expected);
});

test("a media card that is not drawn again opens what it was given last", () => {
  const [old, newest, drawFoot] = [jest.fn(), jest.fn(), jest.fn(() => null)];
  const card = (title: string, onCardPress: () => void) => (
    <MediaCard image={image} title={title} actionBarText={drawFoot} onCardPress={onCardPress} width={200} />
  );
  const { rerender } = render(card("Moss", old));
  rerender(card("Moss", newest));
  expect(drawFoot).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText("Moss"));
  expect([old, newest].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  rerender(card("Lichen", newest));
  expect(shows("Moss", "Lichen")).toEqual([false, true]);
});

test("only framed media cards have an action", () => {
  const onActionButtonPress = jest.fn();
  const draw = (variant?: string) =>
    render(<MediaCard image={image} title="Moss" hideIcon={false} {...{ variant, onActionButtonPress }} />);
  draw();
  expect(screen.queryByRole("button")).toBeNull();
  screen.unmount();
  draw("Quessel");
  fireEvent.press(screen.getByRole("button", { name: "Moss" }));
  expect(onActionButtonPress).toHaveBeenCalledTimes(1);
});

test("a small profile card leaves its body out", () => {
  render(
    <ProfileCard
      cardType="small-card"
      imageSource={image}
      title="Ada"
      subtitle="Botanist"
      bodyText="Long story"
    />,
  );
  expect(shows("Ada", "Botanist", "Long story")).toEqual([true, true, false]);
});

describe("a post", () => {
  const calls = { onHandleLike: jest.fn(() => true), onHandleBookmark: jest.fn(async () => true) };
  beforeEach(() => jest.clearAllMocks());
  const draw = (props: TitleCardProps) => <TitleCard showLike {...calls} {...props} />;
  const isBookmarked = () => screen.getByRole("button", { name: "Bookmark" }).props["aria-pressed"];
  const tapBookmark = () => fireEvent.press(screen.getByRole("button", { name: "Bookmark" }));

  test("shows the count of its likes, or a word", () => {
    const { rerender } = render(draw({ likeCount: "0" }));
    expect(shows("0", "Like", "Share", "Comment")).toEqual([true, false, true, false]);
    rerender(draw({}));
    expect(shows("Like")).toEqual([true]);
  });

  test("shows a bookmark at once, ignores taps while it is saved, and takes back one that failed", async () => {
    const { rerender } = render(draw({ isBookmarked: false }));
    calls.onHandleBookmark.mockImplementationOnce(async () => false);
    tapBookmark();
    expect(isBookmarked()).toBe(true);
    rerender(draw({ isBookmarked: false, isBookmarkInProgress: true }));
    tapBookmark();
    expect(isBookmarked()).toBe(true);
    await act(async () => undefined);
    expect(calls.onHandleBookmark).toHaveBeenCalledTimes(1);
    expect(isBookmarked()).toBe(false);
  });

  test("leaves its marks to the caller where asked", async () => {
    const { rerender } = render(draw({ enableAsyncLikeAndBookmarkStatus: true }));
    tapBookmark();
    await act(async () => undefined);
    expect([calls.onHandleBookmark.mock.calls.length, isBookmarked()]).toEqual([1, false]);
    rerender(draw({ enableAsyncLikeAndBookmarkStatus: true, isBookmarked: true }));
    expect(isBookmarked()).toBe(true);
  });
});

test.each([
  ["Moss and lichen", "Moss and lichen"],
  ["Lichens", "Lichens "],
  ["x".repeat(40), `${"x".repeat(36)} xxxx`],
  [`${"x".repeat(35)}🌱🌱`, `${"x".repeat(35)}🌱 🌱`],
  [undefined, " "],
])("a title can always break: %j", (title, expected) => {
  expect(introduceSpaceIfNotPresent(title)).toBe(expected);
});
