import { Pressable, StyleSheet, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { feedbackOf } from "@/ui-mobile/press";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface ListSelectorProps {
  label?: string;
  isRequired?: boolean;
  selectedValue?: string;
  defaultPlaceholder?: string;
  labelIconName?: IconName;
  /** Whether the row has the compact look of pickers within a form. */
  isSelectorLabel?: boolean;
  /** Whether the title has the colour of errors while nothing is selected. */
  shouldShowError?: boolean;
  disabled?: boolean;
  onPress?: () => unknown;
}

/** A row that shows a selected value. When it is pressed, the caller opens a picker or a page. */
export function ListSelector(props: ListSelectorProps) {
  const { disabled, onPress } = props;
  const { sx } = useTheme();
  return (
    <Pressable
      role={disabled ? undefined : "button"}
      disabled={disabled}
      style={(state) => [sx({ minHeight: 10 }), feedbackOf(state)]}
      onPress={() => onPress?.()}
    >
      <View style={[styles.row, sx({ paddingBottom: 6, paddingTop: 4 })]}>
        <Choice {...props} />
        <Action {...props} />
      </View>
      <Divider variant="full-bleed" style={styles.line} />
    </Pressable>
  );
}

/** The title, with the selected value below it. */
function Choice(props: ListSelectorProps) {
  const { label = "", isRequired, selectedValue, defaultPlaceholder, labelIconName, isSelectorLabel } = props;
  const color = useKittenTheme()["text-basic-color"];
  const { sx } = useTheme();
  const icon = { ...sx({ width: 2, height: 2 }), marginTop: isSelectorLabel ? 0 : 2 };
  return (
    <View style={styles.choice}>
      {labelIconName ? <StatusIcon name={labelIconName} color={color} style={icon} /> : null}
      <View style={[styles.words, sx({ marginLeft: labelIconName ? 2 : 0 })]}>
        <Text
          category={isSelectorLabel ? "label" : "s1"}
          status={props.shouldShowError && !selectedValue ? "error" : "basic"}
          style={sx({ marginBottom: isSelectorLabel ? 2 : 1 })}
        >
          {isRequired ? `${label}*` : label}
        </Text>
        <Text category="c1" appearance="hint" numberOfLines={2}>
          {selectedValue || defaultPlaceholder || ""}
        </Text>
      </View>
    </View>
  );
}

/**
 * A short text that says what a press does, such as "Add" or "Change". While the row is disabled, this text is
 * invisible but keeps its space, so that the title and the value don't wrap differently.
 */
function Action({ selectedValue, isSelectorLabel, disabled }: ListSelectorProps) {
  const { t } = useTranslation("common");
  const color = useKittenTheme()["text-hint-color"];
  const { sx } = useTheme();
  const wordWithoutChoice = isSelectorLabel ? t("select") : t("Add");
  return (
    <View aria-hidden={disabled} style={[styles.action, disabled && styles.hidden]}>
      <Text category="label" appearance="hint" style={sx({ marginRight: 2 })}>
        {selectedValue ? t("Change") : wordWithoutChoice}
      </Text>
      <StatusIcon name={iconConstants.right} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between" },
  choice: { flexDirection: "row", flexShrink: 1 },
  words: { maxWidth: moderateScale(200), flexShrink: 1 },
  action: { flexDirection: "row", alignItems: "center", paddingTop: 2 },
  hidden: { opacity: 0 },
  line: { width: "100%" },
});
