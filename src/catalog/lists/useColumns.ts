import { useMemo } from "react";
import { collectionVariants } from "@/ui-mobile/collections";
import { type Column, useColumnWidth } from "@/ui-mobile/column";
import { type TemplateRecord, useMobileTemplateConfig } from "@/ui-mobile/theme";
import { cardRules, cardTypeOf, isWideKind } from "./cards";
import type { ShownEntry } from "./shownEntries";

/** Minimum width of a card (320) plus the gap beside it. */
const NARROWEST = 328;
/** Margins to the left and right of a list. */
const MARGINS = 16;

/**
 * The configured number of columns. Without it, cards with texts beside the picture have one column, and all
 * other cards have as many columns as fit.
 */
function columnsOf({ entity, config, sections }: ShownEntry, cards: TemplateRecord, fitting: number): number {
  const isWide = (name: string, customEntity = config.customEntityVariant) => {
    const rule = cardRules.get(name);
    return !rule || isWideKind(cardTypeOf(rule, cards[rule.entry]?.component, customEntity));
  };
  const hasWide = sections
    ? sections.some((section) => isWide(section.config.entity, section.config.customEntityVariant))
    : isWide(entity);
  return Number(config.numColumns) || (hasWide ? 1 : fitting);
}

/**
 * Adds the number of columns to each list of a screen. Also returns the page width that all lists share: "text" for a
 * narrow column, or "none" for the full width.
 */
export function useColumns(entries: readonly ShownEntry[]): [Column, readonly ShownEntry[]] {
  const { entityConfig } = useMobileTemplateConfig();
  const hasRows = entries.some(
    (entry) =>
      entry.organism !== collectionVariants.HORIZONTAL_LIST &&
      columnsOf(entry, entityConfig, Number.POSITIVE_INFINITY) === 1,
  );
  const column = hasRows ? "text" : "none";
  const fitting = Math.max(1, Math.floor((useColumnWidth(column) - MARGINS) / NARROWEST));
  const laidOut = useMemo(
    () =>
      entries.map((entry) => {
        const numColumns = columnsOf(entry, entityConfig, fitting);
        return { ...entry, config: { ...entry.config, numColumns } };
      }),
    [entries, entityConfig, fitting],
  );
  return [column, laidOut];
}
