import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getRatioHeight } from "@/core/constants";
import type { Size } from "@/platform/device";
import { useOrientation } from "@/platform/orientation";
import { Room } from "@/ui-mobile/column";

/** What goes with a film is as wide as a phone, where it stands beside it. */
const PHONE_WIDTH = 400;
/** A window lower than this keeps the film small. */
const LOW = 480;

function filmIn({ width, height }: Size): Size {
  if (width <= height) return { width, height: getRatioHeight(width) };
  const beside = Math.max(width - PHONE_WIDTH, width / 2);
  // Less than half of the height, as for all pictures.
  const most = height < LOW ? (height * 0.45 * 16) / 9 : beside;
  return { width: Math.min(beside, most), height };
}

interface StageProps {
  room: Size;
  /** Draws the film, in the size that it has. */
  film: (size: Size) => ReactNode;
  /**
   * Tabs and lists beside the film. While the film fills the screen they are hidden, not removed: somebody may be
   * writing there.
   */
  children: ReactNode;
}

/** A film with what goes with it, below it or beside it. On a phone that lies on its side the film stands alone. */
export function Stage({ room, film, children }: StageProps) {
  const isAlone = useOrientation() === "landscape";
  const size = isAlone || !children ? room : filmIn(room);
  return (
    <View style={[styles.fill, room.width > room.height && styles.row]}>
      <View style={size}>{film(size)}</View>
      <View style={isAlone || !children ? styles.hidden : styles.fill}>
        <Room value={room.width > size.width ? room.width - size.width : room.width}>{children}</Room>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: "row" },
  hidden: { display: "none" },
});
