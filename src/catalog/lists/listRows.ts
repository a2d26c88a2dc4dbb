import { collectionVariants } from "@/ui-mobile/collections";
import type { ProductSection } from "./renderData";
import type { ShownEntry } from "./shownEntries";

/** One card to draw, with what its list or section says about it. */
export interface CardCell {
  productId: number;
  entity: string;
  customEntity?: string;
}

type RowContent =
  | { kind: "header" | "footer" }
  | { kind: "strip" | "cards"; cells: readonly CardCell[] }
  | { kind: "sectionHeader" | "sectionFooter"; section: ProductSection };

/** One row of the screen's list. All its products stand in one recycled list, however many parts the screen has. */
export type ListRow = { key: string; entry: ShownEntry } & RowContent;

export type CardsRow = Extract<ListRow, { cells: unknown }>;

/** The same product may stand in several sections. */
export const keyOfCell = ({ entity, productId }: CardCell): string => `${entity}:${productId}`;

const limited = <Item>(items: readonly Item[], limit?: number) => (limit ? items.slice(0, limit) : items);

function rowsOfSection(section: ProductSection, usual?: string): (CardCell | RowContent)[] {
  const { data, config } = section;
  const { entity, customEntityVariant: customEntity = usual } = config;
  const cards = limited(data, config.numberOfCards).map((productId) => ({ productId, entity, customEntity }));
  if (!config.showHeaderAndFooter) return cards;
  return [{ kind: "sectionHeader", section }, ...cards, { kind: "sectionFooter", section }];
}

/** Puts cards side by side; whatever stands between them takes a row of its own. */
function inColumns(parts: readonly (CardCell | RowContent)[], columns: number): RowContent[] {
  const rows: RowContent[] = [];
  let open: CardCell[] | undefined;
  for (const part of parts) {
    if ("kind" in part) {
      rows.push(part);
      open = undefined;
    } else if (open && open.length < columns) open.push(part);
    else {
      open = [part];
      rows.push({ kind: "cards", cells: open });
    }
  }
  return rows;
}

function bodyOf({ entity, organism, config, ids, sections }: ShownEntry): RowContent[] {
  const { customEntityVariant: customEntity, numberOfCards, numColumns } = config;
  const parts = sections
    ? sections.flatMap((section) => rowsOfSection(section, customEntity))
    : ids.map((productId) => ({ productId, entity, customEntity }));
  const shown = limited(parts, numberOfCards);
  if (organism === collectionVariants.HORIZONTAL_LIST)
    return [{ kind: "strip", cells: shown as readonly CardCell[] }];
  return inColumns(shown, numColumns || 1);
}

const keyOf = (row: RowContent): string => {
  if (row.kind === "cards") return row.cells.map(keyOfCell).join();
  return "section" in row ? `${row.kind}/${row.section.config.entity}` : row.kind;
};

/** Each part of the screen from its title down to its footer. */
export const listRows = (entries: readonly ShownEntry[]): ListRow[] =>
  entries.flatMap((entry) => {
    const rows: RowContent[] = [{ kind: "header" }, ...bodyOf(entry), { kind: "footer" }];
    return rows.map((row) => ({ ...row, entry, key: `${entry.key}/${keyOf(row)}` }));
  });
