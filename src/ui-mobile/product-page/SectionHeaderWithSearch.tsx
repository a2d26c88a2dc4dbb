/*
 * Swaps a list's title row for a search field and back. Whether the field is open is local state,
 * while the search text and the "not found" flag belong to the caller, which has to pass each
 * change back through `value`. That same `value` decides what the control at the field's right end
 * does: it clears the text while there is some, and closes the field once there is none.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { FieldInput, type FieldInputProps } from "@/ui-mobile/controls";
import { EndIconButton, FieldIconButton } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";

export interface SectionHeaderWithSearchProps
  extends Pick<FieldInputProps, "placeholder" | "returnKeyType" | "onSubmitEditing"> {
  title: string;
  value: string;
  searchResultNotFound?: boolean;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
  /** Clears the search text and the results. */
  onCloseIconPress: () => void;
}

function Field({ close, ...props }: SectionHeaderWithSearchProps & { close: () => void }) {
  const { value, searchResultNotFound, onCloseIconPress, onBlur } = props;
  const { t } = useTranslation("common");
  // Leaving a search takes two presses. With the text "x" the icon only calls `onCloseIconPress`,
  // and the field stays open; when the caller then passes "", the text button appears, and it runs
  // `close`.
  const end = value ? (
    <FieldIconButton name={iconConstants.close} accessibilityLabel={t("close")} onPress={onCloseIconPress} />
  ) : (
    <Pressable role="button" hitSlop={12} onPress={close}>
      <Text category="c2">{t("close").toUpperCase()}</Text>
    </Pressable>
  );
  // `autoFocus` depends on `value`, so a field opened from the title row takes the focus, but one
  // that is mounted with a search text doesn't.
  return (
    <>
      <FieldInput
        autoFocus={!value}
        size="large"
        value={value}
        placeholder={props.placeholder}
        accessibilityLabel={props.placeholder || props.title}
        returnKeyType={props.returnKeyType}
        onChangeText={props.onChangeText}
        onSubmitEditing={props.onSubmitEditing}
        onBlur={() => onBlur?.()}
        accessoryRight={() => end}
      />
      {value && searchResultNotFound ? (
        <Text category="c1" status="error" aria-live="polite">
          {t("product:noResultsFound")}
        </Text>
      ) : null}
    </>
  );
}

/** The heading of a list, with a button that opens a search field in its place. The caller filters the list. */
export function SectionHeaderWithSearch(props: SectionHeaderWithSearchProps) {
  const { t } = useTranslation("common");
  // If the list is still filtered when it is mounted again, the search field is open and shows the search text.
  const [isOpen, setOpen] = useState(Boolean(props.value));
  // This calls `onCloseIconPress` even though the text is already empty, so a caller must accept
  // that callback when there is nothing left to clear.
  const close = () => {
    setOpen(false);
    props.onCloseIconPress();
  };
  return (
    <View style={styles.header}>
      {isOpen ? (
        <Field {...props} close={close} />
      ) : (
        <View style={styles.closed}>
          <Text category="h5" role="heading" style={styles.title}>
            {props.title}
          </Text>
          <EndIconButton
            name={iconConstants.search}
            status="basic"
            accessibilityLabel={t("search")}
            onPress={() => setOpen(true)}
          />
        </View>
      )}
      <Divider variant="full-bleed" />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8 },
  closed: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
});
