/*
 * Renders `Pricing` and checks which texts appear for discounted, free and full-price products,
 * then which colours the discount gets in each theme.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { initializeI18n } from "@/i18n";
import { ColorThemeProvider, getDarkColorTheme, getLightColorTheme } from "@/ui-mobile/theme";
import { Pricing } from "./Pricing";

/**
 * Derives both texts from the numbers: `record(1000, 750, 25)` gives "₹ 1000" and "₹ 750".
 */
const record = (actualPrice: number, discountPrice: number, discountPercentage: number) => ({
  actualPrice,
  discountPrice,
  discountPercentage,
  localizedActualPrice: `₹ ${actualPrice}`,
  localizedDiscountPrice: `₹ ${discountPrice}`,
});

test.each([
  ["discounted", record(1000, 750, 25), ["₹ 750", "25% OFF"]],
  ["free", record(0, 0, 0), ["FREE"]],
  ["at its full price", record(1000, 0, 0), ["₹ 1000"]],
])("the price and the discount of a product that is %s", (_, pricing, texts) => {
  initializeI18n();
  render(<Pricing pricing={pricing} />);
  // The pattern matches every text that isn't empty, so an unexpected badge such as "0% OFF" would
  // fail the comparison too.
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(texts);
});

test.each([
  ["light", getLightColorTheme(), "color-warning-400", "text-basic-color"],
  ["dark", getDarkColorTheme(), "color-warning-300", "text-alternate-color"],
] as const)("the discount has the %s theme's colours", (_, theme, ground, words) => {
  const [backgroundColor, color] = [theme[ground], theme[words]];
  render(
    <ColorThemeProvider theme={theme}>
      <Pricing pricing={record(1000, 750, 25)} />
    </ColorThemeProvider>,
  );
  const text = screen.getByText("25% OFF");
  expect(StyleSheet.flatten(text.props.style)).toMatchObject({ color });
  // The coloured box is found by climbing four parents from the text. Another wrapper in `Badge`
  // or `Text` can change that number.
  expect(StyleSheet.flatten(text.parent?.parent?.parent?.parent?.props.style)).toMatchObject({
    backgroundColor,
  });
});
