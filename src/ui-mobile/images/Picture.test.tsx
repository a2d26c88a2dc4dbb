/*
 * Checks through `Avatar` that the default photo replaces a failed or missing one, and that a
 * failure counts only for the source that failed.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { Images } from "@/assets";
import { Avatar } from "./Avatar";

const shown = () => screen.UNSAFE_getByType(Image).props.source;

test("the default photo replaces a photo that is missing or fails, and the next URL is loaded again", () => {
  const [one, two] = ["https://a.school/one.png", "https://a.school/two.png"].map((uri) => ({ uri }));
  render(<Avatar source={one} />);
  fireEvent(screen.UNSAFE_getByType(Image), "error");
  expect(shown()).toBe(Images.defaultProfile);
  screen.rerender(<Avatar source={two} />);
  expect(shown()).toBe(two);
  // An empty `uri` leads to the default photo without any error event.
  screen.rerender(<Avatar source={{ uri: "" }} />);
  expect(shown()).toBe(Images.defaultProfile);
});
