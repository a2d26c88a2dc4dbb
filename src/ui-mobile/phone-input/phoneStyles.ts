/*
 * Builds the styles of the phone field and its country list from the colours of a theme.
 * `perTheme` passes the theme in, so no colour is written down here, and states such as focused,
 * locked and refused differ only in the colours of borders, dividers or text.
 */
import { perTheme } from "@/ui-mobile/theme";

export const phoneStyles = perTheme((theme) => {
  const ground = { backgroundColor: theme["background-basic-color-4"] };
  const border = theme["border-field-color"];
  const faint = theme["color-basic-transparent-disabled-border"];
  // Shared by the field and the search input, so a change here alters both.
  const framed = { ...ground, borderColor: border };
  const text = { color: theme["text-basic-color"] };
  return {
    container: framed,
    onFocusContainerStyle: { ...ground, borderColor: theme["color-primary-focus"] },
    locked: { ...ground, borderColor: faint },
    refused: { ...ground, borderColor: theme["color-danger-default"] },
    flagContainer: { backgroundColor: theme["background-basic-color-3"], borderColor: border },
    divider: { backgroundColor: border },
    lockedCountry: { borderColor: faint },
    lockedDivider: { backgroundColor: faint },
    callingCode: text,
    input: { ...text, fontSize: 14 },
    // The text of a disabled field must still be readable.
    lockedText: { color: theme["text-hint-color"] },
    modal: ground,
    searchInput: framed,
    countriesList: { ...ground, borderColor: theme["border-basic-color-4"] },
    countryName: text,
  };
});
