import { useMemo } from "react";
import { collectionVariants } from "@/ui-mobile/collections";
import { type Column, useColumnWidth } from "@/ui-mobile/column";
import { useMobileTemplateConfig } from "@/ui-mobile/theme";
import { isBigCard } from "./AllProductCards";
import type { ShownEntry } from "./shownEntries";

/** A card of 320 points and the gap beside it. */
const NARROWEST = 328;
/** To the left and right of a list. */
const MARGINS = 16;

/**
 * The column that all lists of a screen stand in, and the lists with their number of columns. Where the school names
 * none, as many big cards stand side by side as fit.
 */
export function useColumns(entries: readonly ShownEntry[]): [Column, readonly ShownEntry[]] {
  const { entityConfig } = useMobileTemplateConfig();
  const isBig = useMemo(() => {
    const areBig = ({ entity, config, sections }: ShownEntry) =>
      (sections?.map((section) => section.config) ?? [{ ...config, entity }]).every((cards) =>
        isBigCard(entityConfig, cards.entity, cards.customEntityVariant ?? config.customEntityVariant),
      );
    return new Set(entries.filter(areBig));
  }, [entries, entityConfig]);
  const isOneColumn = (entry: ShownEntry) =>
    entry.organism !== collectionVariants.HORIZONTAL_LIST &&
    Number(entry.config.numColumns ?? (isBig.has(entry) ? 2 : 1)) <= 1;
  const column = entries.some(isOneColumn) ? "text" : "none";
  const fitting = Math.max(1, Math.floor((useColumnWidth(column) - MARGINS) / NARROWEST));
  const laidOut = useMemo(
    () =>
      entries.map((entry) => {
        const { numColumns = isBig.has(entry) ? fitting : 1 } = entry.config;
        return { ...entry, config: { ...entry.config, numColumns } };
      }),
    [entries, isBig, fitting],
  );
  return [column, laidOut];
}
