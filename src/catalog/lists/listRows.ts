import { collectionVariants } from "@/ui-mobile/collections";
import type { ProductSection } from "./renderData";
import type { ShownEntry } from "./shownEntries";

/** A product in a row of cards, with the `entity` of its list or section, such as "enrolledCourse". */
export interface CardCell {
  productId: number;
  entity: string;
  customEntity?: string;
}

type RowContent =
  | { kind: "header" | "footer" }
  | { kind: "strip" | "cards"; cells: readonly CardCell[] }
  | { kind: "sectionHeader" | "sectionFooter"; section: ProductSection };

/** A row of the single virtualized list in which a screen shows all its product lists. */
export type ListRow = { key: string; entry: ShownEntry } & RowContent;

export type CardsRow = Extract<ListRow, { cells: unknown }>;

/** The entity is part of the key, because the same product can be in several sections. */
export const keyOfCell = ({ entity, productId }: CardCell): string => `${entity}:${productId}`;

const limited = <Item>(items: readonly Item[], limit?: number) => (limit ? items.slice(0, limit) : items);

function rowsOfSection(section: ProductSection, usual?: string): (CardCell | RowContent)[] {
  const { data, config } = section;
  const { entity, customEntityVariant: customEntity = usual } = config;
  const cards = limited(data, config.numberOfCards).map((productId) => ({ productId, entity, customEntity }));
  if (!config.showHeaderAndFooter) return cards;
  return [{ kind: "sectionHeader", section }, ...cards, { kind: "sectionFooter", section }];
}

/** Puts consecutive cards into rows. Section headers and footers get rows of their own. */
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

export const listRows = (entries: readonly ShownEntry[]): ListRow[] =>
  entries.flatMap((entry) => {
    const rows: RowContent[] = [{ kind: "header" }, ...bodyOf(entry), { kind: "footer" }];
    return rows.map((row) => ({ ...row, entry, key: `${entry.key}/${keyOf(row)}` }));
  });
