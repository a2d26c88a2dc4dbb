/*
 * Picks the player for a slide with `playerOf` and draws it in a box of the given size. A type
 * without a player gets an error text instead of a crash. Because of `memo`, parent renders skip a
 * slide whose props are unchanged, so callers should pass stable objects.
 */
import { memo } from "react";
import { View } from "react-native";
import { KvoLogger } from "@/core/log";
import { Text } from "@/ui-mobile/text";
import type { SlideProps } from "../core";
import { playerOf } from "./kinds";

function UnknownSlide({ data }: SlideProps) {
  KvoLogger.info("lplayer: Slide", "renderSlide()", `Invalid slide type : ${data.type}`);
  return <Text status="control">{" This is invalid slide type !!! "}</Text>;
}

export const Slide = memo(function Slide(props: SlideProps) {
  const { data, dimensions } = props;
  const Player = playerOf(data) ?? UnknownSlide;
  KvoLogger.info("lplayer: Slide", "render()", `Rendering - Slide component for slide ${data.mySlideId}`);
  return (
    <View style={{ width: dimensions.width, height: dimensions.height }}>
      <Player {...props} />
    </View>
  );
});
