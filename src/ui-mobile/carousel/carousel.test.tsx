/*
 * Checks presses and the empty state on the rendered carousel, and the conversion between scroll
 * offsets and slides directly on the track functions.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Carousel } from "./Carousel";
import { offsetOf, slideAt } from "./track";

const items = ["one", "two", "three"].map((id) => ({ id, image: `https://a.school/${id}.png` }));

test("pressing a slide reports its id, and a carousel without slides renders nothing", () => {
  const onPress = jest.fn();
  render(<Carousel items={[{ image: "https://a.school/0.png" }, ...items]} onPress={onPress} dots={false} />);
  const slides = screen.getAllByRole("button");
  fireEvent.press(slides[0]);
  fireEvent.press(slides[2]);
  expect(onPress.mock.calls).toEqual([[""], ["two"]]);
  screen.rerender(<Carousel items={[]} />);
  expect(screen.toJSON()).toBeNull();
});

// Offset 510 is nearest to place 5, and 5 % 3 gives slide 2 when looping. Without looping, offset
// 900 gives place 9, which is clamped to the last slide, 2.
test.each([
  [false, 0, 0],
  [false, 250, 2],
  [false, 900, 2],
  [true, 300, 0],
  [true, 600, 0],
  [true, 200, 2],
  [true, 510, 2],
])("with looping %s and a scroll offset of %i, slide %i is active", (isLooping, offset, slide) => {
  const track = { count: 3, slideWidth: 100, isLooping };
  expect(slideAt(track, offset)).toBe(slide);
  expect(slideAt(track, offsetOf(track, slide))).toBe(slide);
});
