import type { ReactNode } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { categoryContentTypes, type WidgetTypes, widgetTypes } from "@/core/enums";
import type { CategoryWidgetParams, PromoWidgetParams } from "../models/widgets";
import { promoKeys } from "./data/promos";
import { heightOf, keepHeight } from "./heights";
import type { WidgetData } from "./models";

const { SUCCESS, FAILED } = fetchStatus;

type Outcome = "awaited" | "there" | "failed";

function outcomeOf(entries: readonly ({ fetchStatus: number } | undefined)[]): Outcome {
  if (entries.some((entry) => entry?.fetchStatus === FAILED)) return "failed";
  return entries.every((entry) => entry?.fetchStatus === SUCCESS) ? "there" : "awaited";
}

export function findOutcome(
  kind: WidgetTypes,
  data: WidgetData,
  wanted: CategoryWidgetParams & PromoWidgetParams,
): Outcome {
  if (kind === widgetTypes.PROMO_WIDGET)
    return outcomeOf(promoKeys(wanted).map((key) => data.PROMO_WIDGET.promoData[key]));
  if (kind === widgetTypes.CATEGORY_WIDGET) {
    const type = wanted.content_type ?? categoryContentTypes.PRODUCT;
    return outcomeOf([data.CATEGORY_WIDGET.categoriesData[type]]);
  }
  if (kind === widgetTypes.HALL_OF_FAME_WIDGET) return outcomeOf([data.HALL_OF_FAME_WIDGET]);
  const entry = data[kind];
  if ("hasFailed" in entry && entry.hasFailed) return "failed";
  return entry.isLoading ? "awaited" : "there";
}

/** Whether any request for widgets of this kind has failed. */
export function hasFailed(kind: WidgetTypes | "" | undefined, data: WidgetData): boolean {
  const { PROMO_WIDGET: promos, CATEGORY_WIDGET: categories } = data;
  if (kind === widgetTypes.PROMO_WIDGET) return outcomeOf(Object.values(promos.promoData)) === "failed";
  if (kind === widgetTypes.CATEGORY_WIDGET)
    return outcomeOf(Object.values(categories.categoriesData)) === "failed";
  return Boolean(kind) && findOutcome(kind as WidgetTypes, data, {}) === "failed";
}

interface RoomProps {
  name: string;
  outcome: Outcome;
  children: ReactNode;
}

/**
 * While a widget loads, it keeps the height that it had the last time, so that the content below doesn't move
 * away from the learner's finger. The height of a widget that failed to load isn't stored, because the widget may
 * load at the next start.
 */
export function Room({ name, outcome, children }: RoomProps) {
  const keep = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (outcome === "there") keepHeight(name, layout.height);
  };
  return (
    <View onLayout={keep} style={outcome === "awaited" && [styles.clip, { height: heightOf(name) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
