import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { ColorThemeProvider, contrast, getDarkColorTheme } from "@/ui-mobile/theme";
import { PlayPauseOpen } from "./buttons";

test.each(["playing", "paused"] as const)(
  "on a light main colour the podcast's button is seen, %s",
  (state) => {
    const ground = "#5FD6C9";
    render(
      <ColorThemeProvider theme={getDarkColorTheme({ "color-primary-500": ground })}>
        <PlayPauseOpen
          isPodcastPlayer
          isMediaSth={false}
          isMediaPdf={false}
          isBuffering={false}
          playingState={state}
          onPress={jest.fn()}
        />
      </ColorThemeProvider>,
    );
    const [icon] = screen.getByRole("button").children;
    if (typeof icon === "string") throw new Error("an icon expected");
    const { color, tintColor } = StyleSheet.flatten(icon.props.style);
    expect(contrast(color ?? tintColor, ground)).toBeGreaterThan(3);
  },
);
