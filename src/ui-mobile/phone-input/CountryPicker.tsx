/*
 * Lets the learner search for a country and pick one from a sheet at the foot of the screen. The
 * typed text is the only state, and the list is filtered from it on each render. A press on a row
 * hands the country to the caller, which also has to close the sheet. The list handles taps while
 * the keyboard is open, so a row reacts to the first tap.
 */
import { useState } from "react";
import { FlatList, Pressable, StyleSheet, useWindowDimensions } from "react-native";
import { iconConstants } from "@/assets";
import { I18n } from "@/i18n";
import { FieldInput } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { Modal } from "@/ui-mobile/overlay";
import { feedbackOf } from "@/ui-mobile/press";
import { Sheet } from "@/ui-mobile/sheets";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { type Country, searchCountries } from "./countries";
import { Flag } from "./Flag";
import { phoneStyles } from "./phoneStyles";

interface CountryPickerProps {
  selected?: Country;
  /**
   * Is called even if the picked country is already selected. The picker stays open until the
   * caller unmounts it, because its modal is permanently `visible`.
   */
  onPick: (country: Country) => void;
  onClose: () => void;
}

interface RowProps {
  country: Country;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The rows act as radio buttons. The selected one is marked for screen readers by `aria-checked`
 * and for the eye by another text category.
 */
function Row({ country, isSelected, onPress }: RowProps) {
  const colors = phoneStyles(useKittenTheme());
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={(state) => [styles.row, colors.countriesList, feedbackOf(state)]}
    >
      <Flag country={country} />
      <Text category={isSelected ? "s1" : "p1"} style={[styles.name, colors.countryName]}>
        {country.name.en}
      </Text>
      <Text style={colors.callingCode}>{country.callingCode}</Text>
    </Pressable>
  );
}

/**
 * The text is looked up when the component renders, not when the module loads.
 */
const Nothing = () => (
  <Text appearance="hint" style={styles.nothing}>
    {I18n.t("common:noResultFound")}
  </Text>
);

/** A sheet with all countries, which can be searched by name or calling code. */
export function CountryPicker({ selected, onPick, onClose }: CountryPickerProps) {
  // Blank text matches all countries, so the sheet opens with the full list. The search is
  // forgotten when the picker is unmounted.
  const [text, setText] = useState("");
  const colors = phoneStyles(useKittenTheme());
  // Three quarters of the window, for example 600 of 800. The height doesn't depend on the
  // results, so the sheet doesn't jump while the learner types.
  const height = useWindowDimensions().height * 0.75;
  return (
    <Modal visible isAtFoot onClose={onClose} onBackdropPress={onClose}>
      <Sheet aria-label={I18n.t("payment:selectCountry")} style={[styles.sheet, colors.modal, { height }]}>
        <FieldInput
          value={text}
          onChangeText={setText}
          placeholder={I18n.t("common:search")}
          autoCorrect={false}
          accessoryLeft={<Icon name={iconConstants.search} style={styles.search} />}
          style={[styles.searchInput, colors.searchInput]}
        />
        <FlatList
          data={searchCountries(text)}
          keyExtractor={({ cca2 }) => cca2}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={14}
          ListEmptyComponent={Nothing}
          renderItem={({ item }) => (
            <Row country={item} isSelected={item.cca2 === selected?.cca2} onPress={() => onPick(item)} />
          )}
        />
      </Sheet>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // The sheet shrinks if a keyboard takes up the space.
  sheet: { flexShrink: 1, paddingTop: 16, paddingBottom: 0 },
  searchInput: { marginHorizontal: 16, marginBottom: 8 },
  search: { height: 18 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
  nothing: { textAlign: "center", marginTop: 24 },
});
