import type { ReactNode } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { categoryContentTypes, type WidgetTypes, widgetTypes } from "@/ui-mobile/enums";
import type { CategoryWidgetParams, PromoWidgetParams } from "../models/widgets";
import { promoKeys } from "./data/promos";
import { heightOf, keepHeight } from "./heights";
import type { WidgetData } from "./models";

const hasEnded = (entry?: { fetchStatus: number }) =>
  entry?.fetchStatus === fetchStatus.SUCCESS || entry?.fetchStatus === fetchStatus.FAILED;

/** Whether what the widget shows is still to come. */
export function isAwaited(
  kind: WidgetTypes,
  data: WidgetData,
  wanted: CategoryWidgetParams & PromoWidgetParams,
): boolean {
  if (kind === widgetTypes.PROMO_WIDGET)
    return !promoKeys(wanted).every((key) => hasEnded(data.PROMO_WIDGET.promoData[key]));
  if (kind === widgetTypes.CATEGORY_WIDGET)
    return !hasEnded(
      data.CATEGORY_WIDGET.categoriesData[wanted.content_type ?? categoryContentTypes.PRODUCT],
    );
  return data[kind].isLoading;
}

interface RoomProps {
  name: string;
  isAwaited: boolean;
  children: ReactNode;
}

/** A widget is as high while it loads as it was the last time, so that nothing below it moves away under a finger. */
export function Room({ name, isAwaited, children }: RoomProps) {
  const keep = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!isAwaited) keepHeight(name, layout.height);
  };
  return (
    <View onLayout={keep} style={isAwaited && [styles.clip, { height: heightOf(name) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
