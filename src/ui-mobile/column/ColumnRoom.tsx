import type { ReactNode } from "react";
import { Beside, type Column, Room, useColumnWidth, useRoomWidth } from "./column";

/**
 * Provides the width of a page's column, and the distance from the column to the page's edges, to the components in it.
 */
export function ColumnRoom({ column, children }: { column: Column; children: ReactNode }) {
  const room = useRoomWidth();
  const width = useColumnWidth(column);
  return (
    <Room value={width}>
      <Beside value={(room - width) / 2}>{children}</Beside>
    </Room>
  );
}
