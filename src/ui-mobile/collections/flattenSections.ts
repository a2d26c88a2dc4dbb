export interface SectionConfig {
  /** Whether the section has a header row and a footer row. */
  showHeaderAndFooter?: boolean;
  /** Maximum number of items; 0 shows all. */
  numberOfCards?: number;
  [member: string]: unknown;
}

export interface ListSection<Item = unknown> {
  title?: unknown;
  data?: readonly Item[];
  config?: SectionConfig;
}

interface RowOfSection<Item> {
  config?: SectionConfig;
  sectionIndex: number;
  section: ListSection<Item>;
  /** Number of items before `numberOfCards` is applied. */
  sectionDataLength: number;
}

/** One row of a sectioned list. The rows of all sections are in one recycled list. */
export type SectionRow<Item = unknown> =
  | ({ itemType: "section_header"; data: unknown } & RowOfSection<Item>)
  | ({ itemType: "section_footer"; data: ListSection<Item> } & RowOfSection<Item>)
  | { itemType: "list_item"; data: Item; config?: SectionConfig; sectionDataLength: number };

function rowsOf<Item>(section: ListSection<Item>, sectionIndex: number): SectionRow<Item>[] {
  const { title, data = [], config } = section;
  const sectionDataLength = data.length;
  const shared = { config, sectionIndex, section, sectionDataLength };
  const items = (config?.numberOfCards ? data.slice(0, config.numberOfCards) : data).map((item) => ({
    itemType: "list_item" as const,
    data: item,
    config,
    sectionDataLength,
  }));
  if (!config?.showHeaderAndFooter) return items;
  return [
    { itemType: "section_header", data: title, ...shared },
    ...items,
    { itemType: "section_footer", data: section, ...shared },
  ];
}

export const flattenSections = <Item>(sections: readonly ListSection<Item>[] = []): SectionRow<Item>[] =>
  sections.flatMap(rowsOf);
