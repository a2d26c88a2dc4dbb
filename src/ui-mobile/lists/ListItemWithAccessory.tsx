import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ListItemTypes } from "@/core/enums";
import { MetaActions, type MetaActionsProps } from "./MetaActions";
import { SupportVisual, type SupportVisualProps } from "./SupportVisual";

interface RowShape {
  listItemType?: string;
  overlineText?: string;
}

export interface ListItemWithAccessoryProps {
  /** The column of texts. */
  children: ReactNode;
  /** If false, the control is at the start of the row, and the picture or icon at its end. */
  isSupportVisualLeftAndMetaDataRight?: boolean;
  supportDataProps: SupportVisualProps & RowShape;
  metaDataProps: MetaActionsProps & RowShape;
}

/**
 * The picture and the control are vertically centred in rows with one line or an overline. In all other rows, they are
 * at the top.
 */
const placeOf = ({ listItemType, overlineText }: RowShape) =>
  listItemType === ListItemTypes.ONE_LINE || overlineText ? styles.centred : styles.atTop;

/** The content of a row: picture or icon, texts and control side by side. */
export function ListItemWithAccessory(props: ListItemWithAccessoryProps) {
  const { children, isSupportVisualLeftAndMetaDataRight = true, supportDataProps, metaDataProps } = props;
  const visual = supportDataProps.supportedVisualType !== "none" && (
    <View style={placeOf(supportDataProps)}>
      <SupportVisual {...supportDataProps} />
    </View>
  );
  const control = metaDataProps.metaType !== "none" && (
    <View style={placeOf(metaDataProps)}>
      <MetaActions {...metaDataProps} />
    </View>
  );
  const [first, last] = isSupportVisualLeftAndMetaDataRight ? [visual, control] : [control, visual];
  return (
    <>
      {first}
      {children}
      {last}
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: "center" },
  atTop: { alignSelf: "flex-start" },
});
