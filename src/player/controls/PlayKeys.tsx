import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { playKeys } from "@/platform/play-keys";
import { isMediaAudioVideo, type SlideProps, usePlayerStore } from "../core";
import { pressPlay } from "./PlayButton";
import { seekStep } from "./stepButtons";

/** Keyboard shortcuts that play, pause and seek a video or audio slide, even while its controls are hidden. */
export function PlayKeys(props: SlideProps) {
  const store = usePlayerStore();
  const isInFront = useIsFocused();
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => {
    if (!isInFront) return;
    return playKeys.subscribe((key) => {
      const { data } = latest.current;
      if (!isMediaAudioVideo(data.type)) return false;
      if (key === "toggle") pressPlay(store, latest.current);
      else seekStep(store, data.mySlideId, key === "forward");
      return true;
    });
  }, [store, isInFront]);
  return null;
}
