/*
 * Renders a small component to check which namespace the hook uses for keys without a prefix, and
 * that new texts reach the screen.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { initializeI18n, loadPageTexts, useTranslation } from ".";

function Labels() {
  const { t } = useTranslation(["product", "common"]);
  return <Text>{[t("buyBundle"), t("common:add"), t("common:details")].join(", ")}</Text>;
}

beforeAll(loadPageTexts);

test("a screen uses its first namespace and renders again when the texts change", () => {
  render(<Labels />);
  expect(screen.getByText("Buy Bundle, Add, details")).toBeTruthy();
  // `act` lets React finish rendering before the next check.
  act(() => initializeI18n({ i18nConfig: { custom: { hi: { common: { add: "जोड़ें" } } } } }));
  expect(screen.getByText("Buy Bundle, जोड़ें, details")).toBeTruthy();
});
