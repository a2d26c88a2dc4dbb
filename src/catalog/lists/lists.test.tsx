/*
 * Checks which products the three list components show, in which order, and where their links
 * lead. Products are named after their ids, so `titles` can turn the rendered cards back into a
 * list of numbers to compare. `draw` renders the school's lists with marker texts for header,
 * empty state and footer, and returns fresh callbacks to inspect. The later groups build their own
 * trees for lists in a configured layout and for the products of a plan. The id 99 has no record
 * anywhere, so it stands for a product that can't be shown.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { loadIllustrations } from "@/assets";
import { fetchStatus } from "@/core/constants";
import { CourseType } from "@/core/enums";
import { loadPageTexts } from "@/i18n";
import { createPlainStore, PlainStoreProvider } from "@/ui-mobile/templates";
import { TavorProvider } from "@/ui-mobile/theme";
import {
  GenericProductsList,
  type GenericProductsListProps,
  ProductList,
  ProductsList,
  type TierProductsProps,
} from ".";

// Jest waits for both loads, so texts such as "View All" are there before the first render.
beforeAll(() => Promise.all([loadPageTexts(), loadIllustrations()]));
// Lists use timers to measure their rows after the first render. With fake timers, these timers can't fire after a test
// has ended.
beforeEach(() => jest.useFakeTimers());

const product = (id: number, courseType: CourseType = CourseType.COURSE, courseTag = "") => ({
  courseId: id,
  courseType,
  courseTitle: `Product ${id}`,
  courseImageUrl: `https://pictures.test/${id}`,
  courseStatus: 2 as const,
  courseStartTime: null,
  courseEndTime: null,
  courseTag,
});
const ids = Array.from({ length: 10 }, (_, place) => place + 1);
const courses = Object.fromEntries(ids.map((id) => [id, product(id)]));

/**
 * The 8 characters of "Product " are cut off, so "Product 10" gives 10. The numbers come in
 * rendering order, which lets a single comparison check both selection and order.
 */
const titles = () =>
  screen.queryAllByText(/^Product \d+$/).map(({ props }) => Number(props.children.slice(8)));
/**
 * The store has no `isOTPMode`, so these cards show no prices.
 */
const inTemplate = (list: React.ReactNode) => (
  <PlainStoreProvider store={createPlainStore({ data: {} })}>{list}</PlainStoreProvider>
);

const entry = (entity: string, config: object = {}, organism = "vertical_List") => ({
  entity,
  organism,
  config,
});
const limited = { header: "Courses", showCount: true, numberOfCards: 4 };
const words = (text: string) => <Text>{text}</Text>;

/**
 * `props` is spread last, so a test can replace any default, including a slot or a callback.
 */
function draw(props: Partial<GenericProductsListProps>) {
  const onViewAll = jest.fn();
  const goToCategoriesViewAll = jest.fn();
  const slots = {
    HeaderComponent: words("top"),
    EmptyComponent: words("nothing"),
    ListFooterComponent: words("end"),
  };
  const callbacks = { onViewAll, goToCategoriesViewAll };
  render(inTemplate(<GenericProductsList {...{ courses, ...slots, ...callbacks, ...props }} />));
  return callbacks;
}

describe("the school's product lists", () => {
  test.each(["header", "footer"])(
    "a list with more products than cards has a link to all products in its %s",
    (viewAllLocation) => {
      // There are 11 ids with 99 among them. The header shows that total, while `numberOfCards`
      // cuts the cards to 4.
      const { onViewAll } = draw({
        content: [entry("course", { ...limited, viewAllLocation })],
        courseIds: [...ids, 99],
      });
      expect(titles()).toEqual([1, 2, 3, 4]);
      expect(screen.getByText("11")).toBeTruthy();
      fireEvent.press(screen.getByText("View All"));
      expect(onViewAll).toHaveBeenCalledWith("course", "Courses");
    },
  );

  test("lists follow the school's order, without empty, unknown and filtered lists", () => {
    const content = [entry("unEnrolledTest"), entry("telegram"), entry("enrolledProducts"), entry("moon")];
    // "enrolledProducts" collects ids of several kinds: 3 from the courses and 5 from the Telegram
    // groups, without 99. The courses come first although the groups are passed first here. No
    // plain `telegramIds` are given, so the entry "telegram" is empty.
    const lists = { enrolledTelegramIds: [5], enrolledCourseIds: [3, 99], unEnrolledMockTestIds: [8] };
    draw({ content, ...lists });
    expect(titles()).toEqual([8, 3, 5]);
    screen.unmount();
    draw({ content, ...lists, entityFilter: "enrolledProducts" });
    expect(titles()).toEqual([3, 5]);
  });

  test.each([
    ["no list has products", { content: [entry("course")] }],
    ["the school has configured no lists", { courseIds: ids }],
    [
      "the screen requests the empty state",
      { content: [entry("course")], courseIds: ids, showEmptyComponent: true },
    ],
    ["the list itself renders the empty state", { content: [], handleEmptyComponentOutsideList: false }],
  ])("the empty state is shown between header and footer if %s", (_, props) => {
    draw(props);
    // Comparing all texts proves that the empty state appears exactly once and that no list header
    // or card is drawn with it.
    expect(screen.getAllByText(/./).map(({ props: { children } }) => children)).toEqual([
      "top",
      "nothing",
      "end",
    ]);
  });

  test("the link of a list with a category opens the category", () => {
    // The one card allowed is expected to be 4, which is the entry of `bundles`, and not 2, which
    // is first in `courses`. The category therefore supplies more than the courses that the entity
    // names.
    const products = { bundles: [4], courses: [2, 4], mocktests: [], testSeries: [1] };
    const categoryData = { categoryList: { 9: { categoryCustomName: "sky", products } } } as never;
    const config = { ...limited, categoryFilterId: 9, numberOfCards: 1, viewAllLocation: "header" };
    const { goToCategoriesViewAll } = draw({ content: [entry("course", config)], categoryData });
    expect(titles()).toEqual([4]);
    fireEvent.press(screen.getByText("View All"));
    // `shouldShowSubscriptionScreens` is part of the callback's argument although the test sets it
    // nowhere.
    const category = { categoryId: 9, categoryCustomName: "sky", shouldShowSubscriptionScreens: true };
    expect(goToCategoriesViewAll).toHaveBeenCalledWith(category);
    screen.unmount();
    // Without category data the list stays empty. It doesn't fall back to `courseIds`.
    draw({ content: [entry("course", config)], courseIds: ids });
    expect(titles()).toEqual([]);
  });

  test.each(["section_list", "section_scannable_list"])(
    "%s shows each section with its own limit and link",
    (organism) => {
      const mine = { header: "Mine", showCount: true, numberOfCards: 2, viewAllLocation: "footer" };
      // The tests have no ids, so their section disappears together with its header. The last
      // section has no configuration of its own and shows its single product without a limit.
      const entityOrder = [
        { entity: "test", entityConfig: { header: "Tests" } },
        { entity: "enrolledCourse", entityConfig: mine },
        { entity: "course" },
      ];
      const content = [{ ...entry("any", { numColumns: 2 }, organism), sectionListConfig: { entityOrder } }];
      const { onViewAll } = draw({ content, enrolledCourseIds: ids, courseIds: [9] });
      expect(titles()).toEqual([1, 2, 9]);
      // The header counts all 10 products of the section, not the 2 cards shown.
      expect(screen.getByText("Mine (10)")).toBeTruthy();
      // `getByText` fails if there are several matches, so this also proves that no other section
      // has a link.
      fireEvent.press(screen.getByText("View All"));
      expect(onViewAll).toHaveBeenCalledWith("enrolledCourse", "Mine");
    },
  );
});

describe("lists in the configured layout", () => {
  // Tags alternate with the ids, so grouping by tag has to change the order: 1, 2, 3, 4 becomes 1,
  // 3 (odd), then 2, 4 (even). The group of the first product leads, not the first tag by
  // alphabet.
  const tagged = Object.fromEntries(
    ids.map((id) => [id, product(id, CourseType.COURSE, id % 2 ? "odd" : "even")]),
  );

  // In the third case, `order` brings in the enrolled tests after the entry's own courses, so 7
  // follows 4, and 99 is dropped. The last case filters out the only entry and leaves no products.
  test.each([
    [{ organism: "sectionList", sectionKey: "courseTag" }, {}, [1, 3, 2, 4]],
    [{ organism: "sectionList" }, { sectionFilterKey: "courseTag", sectionFilterValue: "even" }, [2, 4]],
    [{ organism: "list", order: ["enrolledTest"] }, { enrolledMockTestIds: [7, 99] }, [1, 2, 3, 4, 7]],
    [{ organism: "gridList", config: { numberOfCards: 3 } }, {}, [1, 2, 3]],
    [{ organism: "list" }, { entityFilter: "test" }, []],
  ])("%j with %j", (given, props, expected) => {
    const content = [{ entity: "course", ...given }];
    const empty = words("nothing");
    render(
      inTemplate(
        <ProductsList
          {...{ content, ...props }}
          courses={tagged}
          courseIds={[1, 2, 3, 4]}
          EmptyComponent={empty}
        />,
      ),
    );
    expect(titles()).toEqual(expected);
    // Holds for the filtered case too: a list that shows nothing because of `entityFilter` doesn't
    // show the empty state.
    expect(screen.queryByText("nothing")).toBeNull();
  });
});

describe("the products of a plan", () => {
  const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
  const members = {
    courses: { coursesIds: [1, 99], coursesDetails: { 1: product(1) } },
    test: { testsIds: [2], testsDetails: { 2: product(2, CourseType.TEST) } },
  };
  // The cast allows data with nothing but the three statuses; `page` adds the other fields.
  const statuses = (seoToIdFetchStatus: number, bundleFetchStatus: number, courseFetchStatus: number) =>
    ({ seoToIdFetchStatus, bundleFetchStatus, courseFetchStatus }) as TierProductsProps["data"];
  // Both tests share this mock. The count of one call below holds because only the last test
  // presses the retry button.
  const refresh = jest.fn();
  const open = jest.fn();
  const page = (data: object) => (
    <TavorProvider
      tavorCtx={{
        mobileTemplateConfig: { screen: { tierProducts: { content: [entry("course"), entry("test")] } } },
      }}
    >
      <ProductList
        data={
          {
            backText: "Gold plan",
            courseData: { bundleDetails: { courseId: 5, bundleCourses: members } },
            errorData: {
              seoToIdFetchError: { errorMessage: "No such name" },
              bundleError: { errorMessage: "No bundle" },
            },
            ...data,
          } as unknown as TierProductsProps["data"]
        }
        callbacks={{
          goBack: jest.fn(),
          errorCallbacks: { onHandleRefresh: refresh },
          bundleCallbacks: { onHandleBundleButton: open },
        }}
        helper={{}}
      />
    </TavorProvider>
  );

  test("open their own pages, and can be limited to one kind", () => {
    render(page({ ...statuses(IDLE, SUCCESS, IDLE), entityFilter: "test" }));
    expect(titles()).toEqual([2]);
    fireEvent.press(screen.getByText("Product 2"));
    expect(open).toHaveBeenCalledWith(CourseType.TEST, 2, undefined, undefined);
  });

  test("are replaced by an error, with a retry button if a retry can help", () => {
    // The plan's data is already present in `page`, yet no product may appear: the status decides,
    // not the presence of data.
    const { rerender } = render(page(statuses(IDLE, IN_PROGRESS, IDLE)));
    expect(titles()).toEqual([]);
    // The failed name lookup takes precedence over the bundle that is still loading, and its error
    // comes without a retry button. A failed bundle, below, does offer one.
    rerender(page(statuses(FAILED, IN_PROGRESS, IDLE)));
    expect(screen.getByText("No such name")).toBeTruthy();
    expect(screen.queryByText("Try Again")).toBeNull();
    rerender(page(statuses(IDLE, FAILED, IDLE)));
    fireEvent.press(screen.getByText("Try Again"));
    expect(refresh).toHaveBeenCalledTimes(1);
  });
});
