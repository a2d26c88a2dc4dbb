/*
 * Reserves the space of the widgets while their data or callbacks are missing. Each key in
 * `header.order` is resolved to a widget type and a height, and becomes a box of that height with
 * a matching skeleton inside.
 */
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { type WidgetTypes, widgetTypes } from "@/core/enums";
import {
  CategorySkeletonLoader,
  LiveClassAlertSkeletonLoader,
  PostTypesSkeletonLoader,
  PromoImagesSkeletonLoader,
  RecentAccessedProductSkeletonLoader,
} from "@/ui-mobile/skeletons";
import { heightOf, nameOf } from "./heights";
import { getWidgetType } from "./keys";
import type { ProductWidgetListProps } from "./models";

/**
 * A type without an entry still gets its box, which then stays empty but holds the height.
 */
const shapes: Partial<Record<WidgetTypes, ComponentType>> = {
  ALERT_WIDGET: LiveClassAlertSkeletonLoader,
  CATEGORY_WIDGET: CategorySkeletonLoader,
  POST_TYPES_WIDGET: PostTypesSkeletonLoader,
  PROMO_WIDGET: PromoImagesSkeletonLoader,
  RECENT_WIDGET: RecentAccessedProductSkeletonLoader,
};

const isOff = (kind: WidgetTypes) =>
  kind === widgetTypes.CATEGORY_WIDGET && !isSwitchedOn(getCustomerConfig().is_category_enabled);

/** Placeholders for the widgets until their code has loaded. Each one has the expected height of its widget. */
export const WidgetsRoom = ({ header = {} }: ProductWidgetListProps) =>
  header.order?.map((key, place) => {
    const kind = getWidgetType(key);
    const height = heightOf(nameOf(key, header));
    // Without a known type or a height above zero there is no space to reserve.
    if (!kind || !height || isOff(kind)) return null;
    const Shape = shapes[kind];
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a school may name one key twice
      <View key={place} style={[styles.clip, { height }]}>
        {Shape && <Shape />}
      </View>
    );
  });

/**
 * Cuts off a skeleton that is higher than its box, so it can't cover the next one.
 */
const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
