/*
 * Renders the cards that this folder exports and checks which texts, bars and buttons appear and
 * which callbacks a press reaches. The page texts are loaded once, before the first test. `shows`
 * looks texts up without throwing, so one comparison can cover both present and missing texts.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { loadPageTexts } from "@/i18n";
import { CoverCard, MediaCard, ProfileCard, WideCard } from ".";

beforeAll(loadPageTexts);

/**
 * The picture of the cards in these tests. Without a picture, a card would show its title a second time, in the
 * picture's place.
 */
const image = "https://pictures.test/moss";

const shows = (...texts: string[]) => texts.map((text) => screen.queryByText(text) !== null);

// Zero is a real percentage, unlike undefined: at 0 the bar joins the description, and at 40 it
// takes the description's place.
test.each([
  [undefined, [true, false]],
  [0, [true, true]],
  [40, [false, true]],
])("a wide card at %s percent shows description and bar: %j", (progressBarPercentage, expected) => {
  render(<WideCard title="Moss" description="Green" {...{ progressBarPercentage }} />);
  expect([...shows("Green"), screen.queryByRole("progressbar") !== null]).toEqual(expected);
});

test("a media card calls its latest callback, even if it hasn't rendered again for it", () => {
  const [old, newest, drawFoot] = [jest.fn(), jest.fn(), jest.fn(() => null)];
  const card = (title: string, onCardPress: () => void) => (
    <MediaCard image={image} title={title} actionBarText={drawFoot} onCardPress={onCardPress} width={200} />
  );
  const { rerender } = render(card("Moss", old));
  rerender(card("Moss", newest));
  // One call after two renders proves that the card skipped the second one, although `onCardPress`
  // had changed.
  expect(drawFoot).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText("Moss"));
  expect([old, newest].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  // A new title must still get through, so the card may ignore new callbacks but not new content.
  rerender(card("Lichen", newest));
  expect(shows("Moss", "Lichen")).toEqual([false, true]);
});

test("only media cards with a frame have an action button", () => {
  const onActionButtonPress = jest.fn();
  // The icon is switched on in both drawings, so the button can depend on nothing but `variant`.
  const draw = (variant?: string) =>
    render(<MediaCard image={image} title="Moss" hideIcon={false} {...{ variant, onActionButtonPress }} />);
  draw();
  expect(screen.queryByRole("button")).toBeNull();
  screen.unmount();
  draw("Quessel");
  fireEvent.press(screen.getByRole("button", { name: "Moss" }));
  expect(onActionButtonPress).toHaveBeenCalledTimes(1);
});

test("a small profile card doesn't show its body text", () => {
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

test("a cover card shows its title and its subtitle", () => {
  render(<CoverCard coverImgSrc={image} title="Moss" subtitle="Green" />);
  expect(shows("Moss", "Green")).toEqual([true, true]);
});
