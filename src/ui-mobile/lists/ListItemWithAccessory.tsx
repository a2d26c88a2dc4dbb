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
  /** False puts the control first and the visual last. */
  isSupportVisualLeftAndMetaDataRight?: boolean;
  supportDataProps: SupportVisualProps & RowShape;
  metaDataProps: MetaActionsProps & RowShape;
}

/** Low rows centre what stands beside the texts, high ones keep it at the top. */
const placeOf = ({ listItemType, overlineText }: RowShape) =>
  listItemType === ListItemTypes.ONE_LINE || overlineText ? styles.centred : styles.atTop;

/** What stands side by side in a row: visual, texts and control. */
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
