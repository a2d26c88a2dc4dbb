import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { initializeI18n } from "@/i18n";
import { ColorThemeProvider, lightPalette, TavorCtx } from "@/ui-mobile/theme";
import { Pricing } from "./Pricing";

const tokens = new Proxy(lightPalette, { get: (_, token) => token }) as typeof lightPalette;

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
])("the price line of a product that is %s", (_, pricing, texts) => {
  initializeI18n();
  render(<Pricing pricing={pricing} />);
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(texts);
});

test.each([
  [false, "color-warning-400", "text-basic-color"],
  [true, "color-warning-300", "text-alternate-color"],
])("the discount's colours with dark mode %s", (isDarkMode, backgroundColor, color) => {
  render(
    <TavorCtx value={{ isDarkMode }}>
      <ColorThemeProvider theme={tokens}>
        <Pricing pricing={record(1000, 750, 25)} />
      </ColorThemeProvider>
    </TavorCtx>,
  );
  const text = screen.getByText("25% OFF");
  expect(StyleSheet.flatten(text.props.style)).toMatchObject({ color });
  expect(StyleSheet.flatten(text.parent?.parent?.parent?.parent?.props.style)).toMatchObject({
    backgroundColor,
  });
});
