import type { ReactNode } from "react";
import { Beside, type Column, Room, useColumnWidth, useRoomWidth } from "./column";

/** Tells what stands in the column of a page how wide that is, and how far it is from there to the page's edges. */
export function ColumnRoom({ column, children }: { column: Column; children: ReactNode }) {
  const room = useRoomWidth();
  const width = useColumnWidth(column);
  return (
    <Room value={width}>
      <Beside value={(room - width) / 2}>{children}</Beside>
    </Room>
  );
}
