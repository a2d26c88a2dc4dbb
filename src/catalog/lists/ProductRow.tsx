import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { collectionVariants } from "@/ui-mobile/collections";
import { useRail } from "@/ui-mobile/column";
import { ListView } from "@/ui-mobile/lists";
import { useTheme } from "@/ui-mobile/theme";
import { type CardCell, type CardsRow, keyOfCell, type ListRow } from "./listRows";
import { type CardSource, ProductCell } from "./ProductCell";
import type { ShownEntry } from "./shownEntries";
import { EntryFooter, EntryHeader, SectionHeader, useHeaderText } from "./ViewAll";

export interface RowSource extends CardSource {
  /** Opens a page with all products of a list. `title` is the title of the list. */
  onViewAll?: (entity: string, title?: string) => unknown;
  /** Opens a category's page. Used by the "View All" link of a list that shows this category. */
  onViewCategory?: (entry: ShownEntry) => unknown;
}

interface ProductRowProps {
  row: ListRow;
  source: RowSource;
}

const besideOthers = { marginHorizontal: 1, marginVertical: 1 };
const belowOthers = { marginHorizontal: 2, marginVertical: 1 };

/**
 * In a plain list, the school's `cardContainerStyle` replaces the default margins. In carousels, grids and sections,
 * the two are merged, so that there is always space between the cards.
 */
function frameOf({ config: { cardContainerStyle: own, numColumns }, organism, sections }: ShownEntry) {
  const isDense = organism === collectionVariants.HORIZONTAL_LIST || Number(numColumns) > 1;
  if (isDense) return { ...besideOthers, ...own };
  return sections ? { ...belowOthers, ...own } : (own ?? belowOthers);
}

function Strip({ row, source }: { row: CardsRow; source: RowSource }) {
  const { sx } = useTheme();
  const { entry } = row;
  const drawCard = useCallback(
    ({ item, index }: { item: CardCell; index: number }) => (
      <ProductCell {...source} cell={item} config={entry.config} frame={frameOf(entry)} index={index} />
    ),
    [source, entry],
  );
  return (
    <ListView
      horizontal
      showsHorizontalScrollIndicator={false}
      data={row.cells}
      keyExtractor={keyOfCell}
      renderItem={drawCard}
      contentContainerStyle={useRail(sx({ paddingHorizontal: 3 }))}
    />
  );
}

function Cards({ row, source }: { row: CardsRow; source: RowSource }) {
  const { sx } = useTheme();
  const { config } = row.entry;
  const columns = config.numColumns || 1;
  const shared = { ...source, config, columns, frame: frameOf(row.entry) };
  const [first] = row.cells;
  if (columns === 1) return <ProductCell {...shared} cell={first} />;
  return (
    // Aligns the first card with the title above it.
    <View style={[styles.row, sx({ marginHorizontal: 1 })]}>
      {row.cells.map((cell) => (
        <View key={keyOfCell(cell)} style={{ width: `${100 / columns}%` }}>
          <ProductCell {...shared} cell={cell} />
        </View>
      ))}
    </View>
  );
}

function SectionEnd({ row, source }: { row: Extract<ListRow, { section: unknown }>; source: RowSource }) {
  const { title, data, config } = row.section;
  const text = useHeaderText(title);
  const end = { config, count: data.length, onViewAll: () => source.onViewAll?.(config.entity, title) };
  if (row.kind === "sectionHeader") return <SectionHeader {...end} title={text} />;
  return row.entry.config.hideFooter ? null : <EntryFooter {...end} />;
}

function RowContent({ row, source }: ProductRowProps) {
  const { entry } = row;
  const { config, count } = entry;
  const viewAll = () =>
    config.categoryFilterId
      ? source.onViewCategory?.(entry)
      : source.onViewAll?.(entry.entity, config.header);
  switch (row.kind) {
    case "header":
      return (
        <EntryHeader
          config={config}
          count={count}
          isAboveStrip={entry.organism === collectionVariants.HORIZONTAL_LIST}
          onViewAll={viewAll}
        />
      );
    case "footer":
      return <EntryFooter config={config} count={count} onViewAll={viewAll} />;
    case "strip":
      return <Strip row={row} source={source} />;
    case "cards":
      return <Cards row={row} source={source} />;
    default:
      return <SectionEnd row={row} source={source} />;
  }
}

/**
 * One row of a screen's product list. Carousels extend to the edges of the screen, and all other rows stay within
 * the page's column.
 */
export function ProductRow(props: ProductRowProps) {
  const { sx } = useTheme();
  const { entry, kind } = props.row;
  const isOfStrip = entry.organism === collectionVariants.HORIZONTAL_LIST;
  const inColumn = useRail(isOfStrip ? undefined : sx({ marginHorizontal: 2 }));
  return (
    <View style={kind !== "strip" && inColumn}>
      <RowContent {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
