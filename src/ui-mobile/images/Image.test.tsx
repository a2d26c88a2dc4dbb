/*
 * Checks how an image moves from loading to its fallback, how a new URL starts afresh, and how
 * names of bundled images are resolved.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Image as PlainImage, StyleSheet } from "react-native";
import { pictureSource } from "@/assets";
import { Image } from "./Image";

const first = { uri: "https://a.school/one.png" };
const second = { uri: "https://a.school/two.png" };
/**
 * A function, because the rendered image is replaced during a test and must be looked up again.
 */
const pictures = () => screen.UNSAFE_getAllByType(PlainImage);

test("the school's default image replaces an image that fails, and the next URL is loaded again", () => {
  const onLoadEnd = jest.fn();
  render(<Image source={first} resizeMode="contain" onLoadEnd={onLoadEnd} />);
  // While loading, the image is mounted but transparent, with a placeholder below it.
  expect(StyleSheet.flatten(pictures()[0].props.style)).toMatchObject({ opacity: 0 });

  // If an image can't be loaded, Android fires only the `error` event.
  fireEvent(pictures()[0], "error");
  expect(pictures()[0].props).toMatchObject({
    source: pictureSource("featuregraphics"),
    resizeMode: "contain",
  });
  expect(onLoadEnd).toHaveBeenCalledTimes(1);

  // The new URL changes the React key, and the remount clears the failed state.
  screen.rerender(<Image source={second} resizeMode="contain" />);
  expect(pictures()[0].props.source).toMatchObject(second);
});

test("the names of the school's images show the images in the app's bundle", () => {
  render(<Image source={{ uri: "logo" }} />);
  expect(pictures()[0].props.source).toBe(pictureSource("logo"));
  // A name that every object inherits must be treated as an address, not found as a bundled image.
  expect(pictureSource("toString")).toEqual({ uri: "toString" });
});
