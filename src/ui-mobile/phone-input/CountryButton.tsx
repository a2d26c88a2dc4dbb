/*
 * Draws the part of the phone field that stands before the number. With a country it shows the
 * flag, a caret and the calling code, and without one it shows a globe and the caret. It holds no
 * state: the caller supplies the country and decides what a press does.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { I18n } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { Country } from "./countries";
import { Flag } from "./Flag";
import { phoneStyles } from "./phoneStyles";

interface CountryButtonProps {
  /**
   * Is undefined as long as no country is known.
   */
  country?: Country;
  disabled: boolean;
  onPress: () => void;
}

/** Shows the country of the phone number. A press opens the list of countries. */
export function CountryButton({ country, disabled, onPress }: CountryButtonProps) {
  const colors = phoneStyles(useKittenTheme());
  // This is the whole label if there is no country. Otherwise the details follow it, as in "India,
  // IN +91", because the label is read out instead of the button's contents.
  const label = I18n.t("payment:selectCountry");
  return (
    <Pressable
      role="button"
      accessibilityLabel={
        country ? `${label}: ${country.name.en}, ${country.cca2} ${country.callingCode}` : label
      }
      disabled={disabled}
      onPress={onPress}
      style={(state) => [
        styles.country,
        colors.flagContainer,
        disabled && colors.lockedCountry,
        feedbackOf(state),
      ]}
    >
      {country ? <Flag country={country} /> : <Icon name={iconConstants.globe} style={styles.globe} />}
      <Icon name={iconConstants.down} style={styles.caret} />
      {country && (
        <>
          <View style={[styles.divider, disabled ? colors.lockedDivider : colors.divider]} />
          <Text style={disabled ? colors.lockedText : colors.callingCode}>{country.callingCode}</Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  country: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 12,
    borderRightWidth: 1,
  },
  globe: { height: 18 },
  caret: { height: 12 },
  divider: { width: 1, height: 20 },
});
