/*
 * Checks the icon colour of the podcast play button in a dark theme, both with the standard
 * primary colour and with a light one. `iconColor` renders the button under a given theme and
 * reads the colour from the icon's styles, and the test runs once for playing and once for paused.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { ColorThemeProvider, contrast, getDarkColorTheme } from "@/ui-mobile/theme";
import { PlayPauseOpen } from "./buttons";

function iconColor(playingState: "playing" | "paused", theme: ReturnType<typeof getDarkColorTheme>) {
  render(
    <ColorThemeProvider theme={theme}>
      <PlayPauseOpen
        isPodcastPlayer
        isMediaSth={false}
        isMediaPdf={false}
        isBuffering={false}
        playingState={playingState}
        onPress={jest.fn()}
      />
    </ColorThemeProvider>,
  );
  // The icon must stay the first child of the button, because its colour is read from there.
  const [icon] = screen.getByRole("button").children;
  if (typeof icon === "string") throw new Error("an icon expected");
  // The colour may arrive as `color` or as `tintColor`, depending on how the icon is drawn, so
  // both are read.
  const { color, tintColor } = StyleSheet.flatten(icon.props.style);
  return color ?? tintColor;
}

test.each([
  ["playing", "color-basic-default"],
  ["paused", "color-basic-200"],
] as const)(
  "the play button of a podcast is light, and also visible on a light primary colour, while %s",
  (state, token) => {
    const standard = getDarkColorTheme();
    // With the standard theme the token must come through unchanged. The adjustment for contrast
    // may take effect just where the ground needs it.
    expect(iconColor(state, standard)).toBe(standard[token]);
    const ground = "#5FD6C9";
    const onLight = iconColor(state, getDarkColorTheme({ "color-primary-500": ground }));
    expect(contrast(onLight, ground)).toBeGreaterThanOrEqual(3);
  },
);
