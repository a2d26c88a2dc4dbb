/*
 * Tests rows, lists and the syllabus through the exports of the folder's index, and the grid
 * layout by calling `toGridRows` directly. Most tests render a component, compare the visible
 * texts from `shown` in their order, then press something and check the calls of the mocks.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { loadPageTexts } from "@/i18n";
import { VirtualizedView } from "@/ui-mobile/carousel";
import { ListItems, ListView, SyllabusListModal } from ".";
import { toGridRows } from "./gridRows";

// The syllabus test looks for the translated words "Up Next", so the texts must be loaded before
// it renders.
beforeAll(loadPageTexts);

// After the first render, lists schedule more work for later frames. With fake timers, the tests control when it runs.
beforeEach(() => jest.useFakeTimers());

/**
 * The pattern needs at least one character, so empty texts are left out. The children of a text
 * can be one string or an array of pieces, and `flat` and `join` turn either into one string.
 */
const shown = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(""));

describe("a row", () => {
  const texts = { overlineText: "over", primaryText: "main", secondaryText: "more" };

  // Each case has a type, the visible texts and the `numberOfLines` of the secondary text. An
  // empty last array means that this text isn't rendered at all, while `[2]` means that it is
  // there once and limited to two lines.
  test.each([
    ["one-line", ["over", "main"], []],
    ["two-line", ["over", "main", "more"], [1]],
    ["three-line", ["over", "main", "more"], [2]],
  ])("of type %s shows %j", (listItemType, expected, lines) => {
    render(<ListItems {...texts} listItemType={listItemType} />);
    expect(shown()).toEqual(expected);
    expect(screen.queryAllByText("more").map(({ props }) => props.numberOfLines)).toEqual(lines);
  });

  test("can show its control first, and isn't pressed when the control is pressed", () => {
    const [open, ask] = [jest.fn(), jest.fn()];
    render(
      <ListItems
        {...texts}
        onPress={open}
        isSupportVisualLeftAndMetaDataRight={false}
        supportedVisualType="component"
        supportedVisualSource={<Text>visual</Text>}
        metaDataType="component"
        metaDataOptions={{ component: <Text onPress={ask}>control</Text> }}
      />,
    );
    expect(shown()).toEqual(["control", "over", "main", "more", "visual"]);
    fireEvent.press(screen.getByText("control"));
    // The control lies inside the row, which can be pressed too. One call of `ask` and none of
    // `open` show that the press stopped at the control.
    expect([ask, open].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
    fireEvent.press(screen.getByText("main"));
    // One call with an empty argument list: the row must not pass the press event on to its
    // callback.
    expect(open.mock.calls).toEqual([[]]);
  });

  test("shows the current value of a switch after the change was rejected", () => {
    const onChangeValue = jest.fn();
    const row = (defaultValue: boolean) => (
      <ListItems {...texts} metaDataType="switch" metaDataOptions={{ defaultValue, onChangeValue }} />
    );
    const { rerender } = render(row(true));
    expect(screen.getByRole("switch", { name: "main" })).toBeChecked();
    // Plays the part of a parent that puts the old value back. Despite its name, `defaultValue`
    // must also count after the first render, and the next press must report the opposite of the
    // value now shown.
    rerender(row(false));
    expect(screen.getByRole("switch")).not.toBeChecked();
    fireEvent.press(screen.getByRole("switch"));
    expect(onChangeValue.mock.calls).toEqual([[true]]);
  });
});

describe("a list", () => {
  // Keeps a state that a new `title` doesn't reset; only a remount does. If the list reused the
  // instance for another item, the test would see "c liked" instead of "c".
  const Post = ({ title }: { title: string }) => {
    const [isLiked, setLiked] = useState(false);
    return <Text onPress={() => setLiked(true)}>{isLiked ? `${title} liked` : title}</Text>;
  };

  test.each([1, 2])("with %i columns resets a row's state when its item is replaced", (columns) => {
    const listOf = (...ids: string[]) => (
      <ListView data={ids} numColumns={columns} renderItem={({ item }) => <Post title={item} />} />
    );
    const { rerender } = render(listOf("a", "b"));
    fireEvent.press(screen.getByText("a"));
    expect(shown()).toEqual(["a liked", "b"]);
    rerender(listOf("c", "b"));
    expect(shown()).toEqual(["c", "b"]);
  });

  test("renders all rows inside a page that scrolls", () => {
    const ids = Array.from({ length: 8 }, (_, place) => `${place}`);
    render(
      <VirtualizedView>
        <ListView data={ids} renderItem={({ item }) => <Text>{item}</Text>} />
      </VirtualizedView>,
    );
    // The timers haven't been advanced, so all eight rows must be there straight after the first
    // render.
    expect(shown()).toEqual(ids);
  });

  test("fills grid rows from the left and puts items that are too wide into a row of their own", () => {
    // The span of 5 is reduced to the 2 columns of the grid. "a" and "b" use up the first row,
    // "WIDE" fills the second, and "c" has to start a third. The number after each name is the
    // index in the whole list, not in the row.
    const rows = toGridRows(["a", "b", "WIDE", "c", "d", "e"], 2, (item) => (item === "WIDE" ? 5 : 1));
    expect(rows.map((cells) => cells.map(({ item, index }) => `${item}${index}`))).toEqual([
      ["a0", "b1"],
      ["WIDE2"],
      ["c3", "d4"],
      ["e5"],
    ]);
  });
});

test("the syllabus groups lessons by section, and a press only opens a lesson that isn't the current one", () => {
  const lessonThumbnailSrc = "https://pictures.test/lesson";
  const lesson = (sectionId: number, lessonTitle: string | null) => ({
    sectionId,
    lessonTitle,
    lessonThumbnailSrc,
  });
  // The section ids aren't in ascending order, so the result shows that `sectionIds` sets the
  // order, not the keys of `sectionDetails`. Section 7 has no lessons, so its title must not
  // appear. Lesson 2 has no title and adds no text.
  const course = {
    sections: {
      sectionIds: [9, 7, 8],
      sectionDetails: {
        7: { sectionTitle: "Empty", lessonIds: [] },
        8: { sectionTitle: "Sky", lessonIds: [3] },
        9: { sectionTitle: "Ground", lessonIds: [1, 2] },
      },
    },
    lessons: { lessonDetails: { 1: lesson(9, "Moss"), 2: lesson(9, null), 3: lesson(8, "Stars") } },
  };
  const [closeModal, onPressLesson] = [jest.fn(), jest.fn()];
  render(
    <SyllabusListModal
      currentCourseDetails={course}
      isOpen
      currentLessonId={1}
      {...{ closeModal, onPressLesson }}
    />,
  );
  // Goes beyond the 50 ms after which the sheet scrolls to the current lesson, so that this code
  // runs in the test too.
  act(() => jest.advanceTimersByTime(100));
  expect(shown()).toEqual(["Up Next", "Ground", "Moss", "Sky", "Stars"]);
  fireEvent.press(screen.getByText("Moss"));
  fireEvent.press(screen.getByText("Stars"));
  // "Moss" is the current lesson and its press is ignored. The only call comes from "Stars", which
  // is lesson 3 in section 8.
  expect(onPressLesson.mock.calls).toEqual([[8, 3]]);
  // Choosing a lesson doesn't close the sheet by itself; that is left to the parent.
  expect(closeModal).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText("Up Next"));
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test("a shorter list ignores the late layout event of a row that has been removed", () => {
  const list = (data: string[]) => <ListView data={data} renderItem={({ item }) => <Text>{item}</Text>} />;
  const { rerender } = render(list(["one", "two", "three"]));
  let row = screen.getByText("three").parent;
  // Climbs from the text to the nearest ancestor with a layout handler. The handler must be taken
  // before the rerender, which removes this row.
  while (row && !row.props.onLayout) row = row.parent;
  const { onLayout } = row?.props ?? {};
  rerender(list(["one"]));
  const size = { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 50 } } };
  // If no ancestor had a handler, `onLayout` would be undefined and calling it would throw, so the
  // test can't pass without having found one.
  expect(() => onLayout(size)).not.toThrow();
});
