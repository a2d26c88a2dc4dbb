/*
 * Tests which products a category lists, and how the overview of categories shows and opens them.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { loadPageTexts } from "@/i18n";
import { TavorProvider } from "@/ui-mobile/theme";
import type { WidgetCategory } from "../models/categories";
import type { CourseDetails } from "../models/products";
import { AllCategories } from "./all-categories/AllCategories";
import { categoryLists } from "./category-products/categoryLists";

beforeAll(() => loadPageTexts());
// Lists use timers to measure their rows after the first render. With fake timers, these timers can't fire after a test
// has ended.
beforeEach(() => jest.useFakeTimers());

/**
 * There are no `batches` here, which checks that a missing kind gives an empty list.
 */
const products = { courses: [1, 2], mocktests: [3], testSeries: [], bundles: [], telegrams: [4, 5] };
const category = { id: 61, categoryName: "Living things", products } as unknown as WidgetCategory;

test("a category lists its known products, including messenger groups", () => {
  const product = {} as CourseDetails;
  // Just 2 and 4 are known, so 1, 3 and 5 disappear. These products have neither `inAppProductId`
  // nor `isFree`, so the result also relies on the test device not being iOS.
  const lists = categoryLists(category.products, { 2: product, 4: product });
  expect(lists).toMatchObject({ courseIds: [2], mocktestIds: [], telegramIds: [4], batchIds: [] });
});

test("the list of categories shows the number of products, and a pressed category opens", () => {
  const callbacks = { navigateBack: jest.fn(), onPress: jest.fn(), onRefetch: jest.fn() };
  const empty = { ...category, id: 62, categoryName: "Coming", products: null };
  // 62 has no products and 69 isn't in `categoryList`, so neither may show a line of counts. That
  // leaves the single line for 61.
  const data = { categoryOrder: [61, 62, 69], categoryList: { 61: category, 62: empty } };
  render(
    <TavorProvider tavorCtx={{ isDarkMode: true }}>
      <AllCategories
        data={{ categoriesData: { 0: { data, fetchStatus: 2 } }, contentType: 0 }}
        callbacks={callbacks}
      />
    </TavorProvider>,
  );
  expect(screen.getAllByText(/ Courses \. /)).toHaveLength(1);
  // The counts are the lengths of the id lists. The two messenger groups aren't mentioned.
  expect(screen.getByText("2 Courses . 1 Test . 0 Test Series . 0 Bundles")).toBeTruthy();
  fireEvent.press(screen.getByText("Living things"));
  expect(callbacks.onPress).toHaveBeenCalledWith(category);
});
