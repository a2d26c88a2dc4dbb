import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getRatioHeight } from "@/core/constants";
import type { Size } from "@/platform/device";
import { useOrientation } from "@/platform/orientation";
import { AvailableWidth } from "@/ui-mobile/column";

/** Width of the column that shows the tabs beside a video. It is about as wide as a phone. */
const PHONE_WIDTH = 400;
const LOW = 480;

function filmIn({ width, height }: Size): Size {
  if (width <= height) return { width, height: getRatioHeight(width) };
  const beside = Math.max(width - PHONE_WIDTH, width / 2);
  // In a low window, the video is narrower, so that a 16:9 picture fills less than half of the height.
  const most = height < LOW ? (height * 0.45 * 16) / 9 : beside;
  return { width: Math.min(beside, most), height };
}

interface StageProps {
  room: Size;
  film: (size: Size) => ReactNode;
  /**
   * Tabs and lists beside the video. In full screen they are only hidden, not unmounted, so that the text that the
   * learner is typing isn't lost.
   */
  children: ReactNode;
}

/** Lays out a video with its tabs below or beside it. In landscape on a phone, only the video is shown. */
export function Stage({ room, film, children }: StageProps) {
  const isAlone = useOrientation() === "landscape";
  const size = isAlone || !children ? room : filmIn(room);
  return (
    <View style={[styles.fill, room.width > room.height && styles.row]}>
      <View style={size}>{film(size)}</View>
      <View style={isAlone || !children ? styles.hidden : styles.fill}>
        <AvailableWidth value={room.width > size.width ? room.width - size.width : room.width}>
          {children}
        </AvailableWidth>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: "row" },
  hidden: { display: "none" },
});
