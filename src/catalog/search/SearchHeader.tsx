/*
 * Draws the search box, the tabs and the results heading that sit on top of either result list.
 * `SearchBox` holds the text while it is typed and hands it to `apply` on submit or on a press of
 * the icon. The applied search, the tab and the heading come from `ProductSearch`, so typing alone
 * changes nothing but the box.
 */
import { type RefObject, useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { SearchType } from "@/core/enums";
import { capitaliseText } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { InColumn } from "@/ui-mobile/column";
import { Input, Tab, TabBar } from "@/ui-mobile/fields";
import { FieldIconButton } from "@/ui-mobile/icons";
import { topNavBar } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import type { ProductSearch } from "./useProductSearch";

interface SearchBoxProps {
  /** The typed text. The parent keeps it, because changing the tab remounts the search box. */
  typed: RefObject<string>;
  /** True until the first search. */
  isFirst: boolean;
  onApply: (text: string) => void;
}

function SearchBox({ typed, isFirst, onApply }: SearchBoxProps) {
  const { t } = useTranslation("common");
  // The state starts from the parent's ref, which brings the typed text back after a remount.
  const [text, setText] = useState(typed.current);
  // The text is passed on as it is, even if it is empty, so an empty search reaches `onApply` too.
  const apply = () => onApply(text);
  return (
    <Input
      autoFocus={isFirst}
      value={text}
      placeholder={capitaliseText(t("search"))}
      returnKeyType="search"
      onChangeText={(next) => {
        // Both have to be written: the state redraws the field, and the ref keeps the text for the
        // next mount.
        typed.current = next;
        setText(next);
      }}
      onSubmitEditing={apply}
      accessoryRight={() => (
        <FieldIconButton name={iconConstants.search} accessibilityLabel={t("search")} onPress={apply} />
      )}
    />
  );
}

/**
 * The order must match the order of the `Tab` elements below, because the selected index is
 * translated through this array in both directions.
 */
const tabs = [SearchType.PRODUCT, SearchType.LESSON];

/** The search box, and the heading and tabs of the results. The whole header scrolls with the results. */
export function SearchHeader({ search, typed }: { search: ProductSearch; typed: RefObject<string> }) {
  const { t } = useTranslation("product");
  const { sx } = useTheme();
  const { shownTerm, appliedText, hasTabs, tab, apply, select } = search;
  // The box takes the focus while no text has been applied. After the first search, a remount
  // through a tab change therefore does not ask for the keyboard again.
  return (
    <InColumn style={styles.underBar}>
      <View style={sx({ padding: 4 })}>
        <SearchBox typed={typed} isFirst={!appliedText} onApply={apply} />
      </View>
      {hasTabs ? (
        <TabBar selectedIndex={tabs.indexOf(tab)} onSelect={(index) => select(tabs[index])}>
          <Tab title="PRODUCTS" />
          <Tab title="LESSON" />
        </TabBar>
      ) : null}
      {shownTerm ? (
        <Text category="h6" role="heading" style={sx({ padding: 4 })}>
          {t("searchResults", { value: shownTerm })}
        </Text>
      ) : null}
    </InColumn>
  );
}

const styles = StyleSheet.create({ underBar: { paddingTop: topNavBar.HEIGHT } });
