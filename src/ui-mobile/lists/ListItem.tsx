/*
 * Draws one row of a list as a card that holds the pressable row, an optional divider and any
 * nested content. `ListItem` resolves the defaults, the background and the paddings, then
 * `RowParts` splits the flat props into those for the picture, the control and the texts.
 * `ListItemWithAccessory` puts these three side by side. The row keeps no state of its own, so the
 * caller has to pass a new `isSelected` to change the selection.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CardBase, type CardBaseProps } from "@/ui-mobile/cards";
import { Row } from "@/ui-mobile/controls";
import { Divider, type DividerProps } from "@/ui-mobile/loading";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { ListItemWithAccessory } from "./ListItemWithAccessory";
import type { MetaDataOptions } from "./MetaActions";
import { RowTexts, type RowTextsProps } from "./RowTexts";
import type { SupportVisualProps } from "./SupportVisual";

export interface ListItemProps extends RowTextsProps, Omit<SupportVisualProps, "primaryText"> {
  metaDataType?: string;
  metaDataOptions?: MetaDataOptions;
  /**
   * Counts as true when it is left out.
   */
  isSupportVisualLeftAndMetaDataRight?: boolean;
  onPress?: () => unknown;
  disabled?: boolean;
  isSelected?: boolean;
  /** Background of the whole card. While the row is selected, the row itself has another background. */
  customBackgroundColor?: string;
  customCardStyle?: StyleProp<ViewStyle>;
  appearance?: CardBaseProps["appearance"];
  /**
   * `shouldNotHaveDivider` removes the line, and the other options go to the `Divider`. Without
   * any options, the line is shown.
   */
  dividerOptions?: DividerProps & { shouldNotHaveDivider?: boolean };
  /** Content below the row, in the same card. */
  nestedItems?: ReactNode;
}

/**
 * Background of the row and its divider, but not of `nestedItems`. Selection wins over
 * `customBackgroundColor`, and an empty string counts as no custom colour.
 */
function useGround({ isSelected, customBackgroundColor }: ListItemProps): ViewStyle {
  const colors = useKittenTheme();
  const plain = customBackgroundColor || colors["background-basic-color-4"];
  return { backgroundColor: isSelected ? colors["color-primary-transparent-100"] : plain };
}

/**
 * `visualType` has to be resolved by the caller, because `ListItemWithAccessory` leaves out the
 * picture only for exactly "none", not for undefined. With "none", the texts also lose their start
 * margin, since nothing stands before them.
 */
function RowParts(props: ListItemProps & { visualType: string }) {
  const { listItemType = "two-line", overlineText, primaryText, visualType } = props;
  const shape = { listItemType, overlineText };
  // The title also serves as the screen reader label of the control, which must be a string. For
  // any other node as `primaryText`, the picture and the control get an empty string.
  const title = typeof primaryText === "string" ? primaryText : "";
  return (
    <ListItemWithAccessory
      isSupportVisualLeftAndMetaDataRight={props.isSupportVisualLeftAndMetaDataRight}
      supportDataProps={{
        ...shape,
        supportedVisualType: visualType,
        supportedVisualSource: props.supportedVisualSource,
        supportedVisualStyleColor: props.supportedVisualStyleColor,
        primaryText: title,
      }}
      metaDataProps={{
        ...shape,
        metaType: props.metaDataType,
        options: props.metaDataOptions,
        label: title,
      }}
    >
      <RowTexts {...props} listItemType={listItemType} isFirst={visualType === "none"} />
    </ListItemWithAccessory>
  );
}

/**
 * Values of `metaDataType` for which the row needs no padding at its end. Such a row either has no control at its end,
 * or a button with its own padding.
 */
const buttonsWithEdges: readonly (string | undefined)[] = [undefined, "none", "expand-collapse"];

export function ListItem(props: ListItemProps) {
  const { supportedVisualType: visualType = "none", appearance = "outline", onPress } = props;
  // The flag is taken out here so that `Divider` receives only its own props.
  const { shouldNotHaveDivider = false, ...divider } = props.dividerOptions ?? {};
  const { sx } = useTheme();
  const ground = useGround(props);
  // A large thumbnail touches the start edge of the row, so the start padding is 0 instead of 4.
  const isPicture = visualType === "large-thumbnail";
  // For example, "checkbox" isn't in the list, so the row gets an end padding of 4. With
  // "expand-collapse" or no type, the padding is 0.
  const hasBareControl = !buttonsWithEdges.includes(props.metaDataType);
  return (
    <CardBase
      appearance={appearance}
      style={[
        styles.card,
        sx({ paddingHorizontal: appearance === "outline" ? 0 : 2 }),
        props.customBackgroundColor ? { backgroundColor: props.customBackgroundColor } : undefined,
        props.customCardStyle,
      ]}
    >
      <View style={ground}>
        <Row
          role="link"
          disabled={props.disabled}
          accessibilityState={{ selected: props.isSelected }}
          aria-current={props.isSelected}
          onPress={onPress}
          style={[
            styles.row,
            sx({
              paddingVertical: 4,
              paddingStart: isPicture ? 0 : 4,
              paddingEnd: hasBareControl ? 4 : 0,
            }),
          ]}
        >
          <RowParts {...props} visualType={visualType} />
        </Row>
        {!shouldNotHaveDivider && <Divider {...divider} />}
      </View>
      {props.nestedItems}
    </CardBase>
  );
}

/**
 * `stretch` gives the column of texts the full height of its line, which `RowTexts` needs to
 * centre short texts vertically. The picture and the control set their own `alignSelf` instead.
 */
const styles = StyleSheet.create({
  card: { padding: 0, borderWidth: 0, borderRadius: 0 },
  row: { flexWrap: "wrap", alignItems: "stretch" },
});
