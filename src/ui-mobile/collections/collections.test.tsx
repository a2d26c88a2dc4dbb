/*
 * Renders both collection components and compares the texts on screen, in order, with the expected
 * rows. Grouping, flattening and cell widths are also checked directly on their functions. The
 * layouts are reached through variant names, so the fallback for unknown names is covered too.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Collections, type CollectionsProps, collectionVariants, ListCollections } from ".";
import { flattenSections } from "./flattenSections";
import { cellWidth } from "./plainLayouts";
import { toSections } from "./toSections";

// After the render, lists start timers that measure their rows. With fake timers, these timers can't run after a test
// has ended.
beforeEach(() => jest.useFakeTimers());

interface Course {
  id: number;
  topic: string;
}
const course = (id: number, topic: string) => ({ id, topic });
const [first, second, third, fourth] = [course(1, "A"), course(2, "B"), course(3, "A"), course(4, "C")];
const mixed = [first, second, third, fourth];

/**
 * Lists the texts in render order. A `Text` with several children has an array there, so its parts
 * are joined into one string.
 */
const shown = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(""));
const drawCourse = ({ item }: { item: Course }) => <Text>{item.id}</Text>;
const drawCollection = (props: Partial<CollectionsProps<Course>>) => {
  render(
    <Collections
      data={mixed}
      renderItem={drawCourse}
      renderSectionHeader={({ section }) => <Text>{String(section.topic)}</Text>}
      {...props}
    />,
  );
  return shown();
};

// In a sectioned layout, the limit counts per section: with 1 card, topic A keeps course 1 and
// loses course 3. The unknown name falls back to the plain list, where a limit of 2 cuts the whole
// list.
test.each([
  ["sectionList", { sectionKey: "topic" }, ["A", "1", "3", "B", "2", "C", "4"]],
  ["sectionList", { sectionKey: "topic", noOfCardsToShow: 1 }, ["A", "1", "B", "2", "C", "4"]],
  ["sectionGridList", { sectionFilterKey: "topic", sectionFilterValue: "A" }, ["A", "1", "3"]],
  ["sectionHCollection", { sectionKey: "topic", sectionFilterKey: "topic", sectionFilterValue: "A" }, []],
  ["sectionList", {}, []],
  ["gridList", { numColumns: 3 }, ["1", "2", "3", "4"]],
  ["no such layout", { sectionKey: "topic", noOfCardsToShow: 2 }, ["1", "2"]],
  ["list", { data: undefined }, []],
])("rows of a %s with %j", (variant, props, expected) => {
  expect(drawCollection({ variant, ...props })).toEqual(expected);
});

// The value 0 is falsy, so this fails if the filter is tested for truthiness.
test("items are grouped into sections by a key, and can be filtered by the value 0", () => {
  // A section's `data` has a single entry, the array of all its items, hence the double brackets.
  expect(toSections(mixed, { sectionKey: "topic" })[0]).toEqual({ topic: "A", data: [[first, third]] });
  const lessons = [{ level: 0 }, { level: 1 }];
  const onlyFirst = { sectionFilterKey: "level", sectionFilterValue: 0 };
  expect(toSections(lessons, onlyFirst)).toEqual([{ level: 0, data: [[{ level: 0 }]] }]);
});

// Margins and gap cancel out in the difference: 360 more width over 2 columns makes each cell 180
// wider. Three cells together are narrower than two, because they leave room for one more gap.
test("grid cells share the width without margins and gaps", () => {
  const [two, three] = [cellWidth(360, 2), cellWidth(360, 3)];
  expect(cellWidth(720, 2) - two).toBeCloseTo(180);
  expect(3 * three).toBeLessThan(2 * two);
});

// The second section has neither data nor config, so it adds no rows, but it still counts as a
// section: the header of the third is row 4 with `sectionIndex` 2.
test("flattened sections keep their headers, footers and limits", () => {
  const ends = { showHeaderAndFooter: true };
  const rows = flattenSections([
    { title: "First", data: [1, 2, 3, 4], config: { ...ends, numberOfCards: 2 } },
    { title: "Second" },
    { title: "Third", data: [5, 6], config: ends },
  ]);
  expect(rows.map(({ itemType }) => itemType.replace(/^\w+_/, ""))).toEqual([
    "header",
    "item",
    "item",
    "footer",
    "header",
    "item",
    "item",
    "footer",
  ]);
  expect(rows[0]).toMatchObject({ data: "First", sectionIndex: 0, sectionDataLength: 4 });
  expect(rows[4]).toMatchObject({ data: "Third", sectionIndex: 2, sectionDataLength: 2 });
});

describe("ListCollections", () => {
  const ids = Array.from({ length: 10 }, (_, place) => `course ${place}`);
  const drawId = ({ item }: { item: string }) => <Text>{item}</Text>;

  // `SCANNABLE_LIST` and `sectionGridList` have no layout of their own here, so both fall back to
  // the vertical list.
  test.each([
    [collectionVariants.LIST, 3, 3],
    [collectionVariants.LIST, 0, 10],
    [collectionVariants.SCANNABLE_LIST, 3, 3],
    ["sectionGridList", 3, 3],
    [collectionVariants.HORIZONTAL_LIST, 2, 2],
  ])("%s with a limit of %i shows %i rows", (variant, noOfItemToShow, count) => {
    render(<ListCollections {...{ variant, noOfItemToShow }} renderData={ids} renderItemCallback={drawId} />);
    expect(shown()).toEqual(ids.slice(0, count));
  });

  // The items start at index 1 because the section's header is row 0. The footer row adds no text,
  // since no `renderSectionFooter` is passed.
  test("a sectioned list shows its rows on the first render, and renders them again with new callbacks", () => {
    const list = (mark: string) => (
      <ListCollections<string>
        variant={collectionVariants.SECTION_LIST}
        numColumns={2}
        renderData={[{ title: "Sky", data: ids.slice(0, 2), config: { showHeaderAndFooter: true } }]}
        renderItemCallback={({ item, index }) => <Text>{`${mark} ${index} ${item}`}</Text>}
        renderSectionHeader={({ item, sectionDataLength }) => (
          <Text>{`${mark} ${item} ${sectionDataLength}`}</Text>
        )}
        handleEmptyComponentOutsideList
        ListEmptyComponent={<Text>nothing here</Text>}
      />
    );
    const { rerender } = render(list("old"));
    expect(shown()).toEqual(["old Sky 2", "old 1 course 0", "old 2 course 1"]);
    rerender(list("new"));
    expect(shown()).toEqual(["new Sky 2", "new 1 course 0", "new 2 course 1"]);
  });

  // Without `variant` and `renderData`, the first layout gets zero rows and hands its three slots
  // to the empty screen.
  test("the header, the empty component and the footer are shown if there are no rows", () => {
    const parts = ["header", "nothing here", "footer"].map((words) => () => <Text>{words}</Text>);
    const [ListHeaderComponent, ListEmptyComponent, ListFooterComponent] = parts;
    const ends = { ListHeaderComponent, ListEmptyComponent, ListFooterComponent };
    render(<ListCollections {...ends} handleEmptyComponentOutsideList />);
    expect(shown()).toEqual(["header", "nothing here", "footer"]);
  });
});
