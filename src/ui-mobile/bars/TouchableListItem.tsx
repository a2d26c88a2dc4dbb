/*
 * Draws a pressable row in one of two ways: on iOS as a highlight that shows `underlayColor`,
 * elsewhere as a `Pressable` with a ripple on Android. Both share the role, the checked state and
 * the press handler, which hands `itemType` back, so one callback can serve a whole list.
 */
import type { ReactNode } from "react";
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  TouchableHighlight,
  View,
  type ViewStyle,
} from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { feedbackOf } from "@/ui-mobile/press";
import { isIosDevice } from "@/ui-mobile/theme";

export interface TouchableListItemProps<Item> extends Pick<PressableProps, "role" | "aria-checked"> {
  onPress?: (itemType: Item) => void;
  itemType?: Item;
  /** The row's background while it is pressed, on systems without a ripple effect. */
  underlayColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A list row with the system's own press feedback. */
export function TouchableListItem<Item = undefined>(props: TouchableListItemProps<Item>) {
  const { onPress, itemType, underlayColor = "#ffffff", style, children, role = "button" } = props;
  const told = { role, "aria-checked": props["aria-checked"] };
  // `Item` defaults to undefined, so a row without `itemType` calls `onPress` with undefined.
  const press = () => onPress?.(itemType as Item);
  // `TouchableHighlight` accepts exactly one child, hence the `View` around the children.
  if (isIosDevice)
    return (
      <TouchableHighlight {...told} underlayColor={underlayColor} style={style} onPress={press}>
        <View>{children}</View>
      </TouchableHighlight>
    );
  // The ripple is drawn in the foreground, so a background of the inner `Layout` can't cover it.
  return (
    <Layout style={style}>
      <Pressable
        {...told}
        android_ripple={{ borderless: false, foreground: true }}
        style={feedbackOf}
        onPress={press}
      >
        <Layout>{children}</Layout>
      </Pressable>
    </Layout>
  );
}
