import type { ReactNode } from "react";
import { AvailableWidth, Beside, type Column, useAvailableWidth, useColumnWidth } from "./column";

/**
 * Provides the width of a page's column, and the distance from the column to the page's edges, to the components inside
 * the column.
 */
export function ColumnProvider({ column, children }: { column: Column; children: ReactNode }) {
  const room = useAvailableWidth();
  const width = useColumnWidth(column);
  return (
    <AvailableWidth value={width}>
      <Beside value={(room - width) / 2}>{children}</Beside>
    </AvailableWidth>
  );
}
