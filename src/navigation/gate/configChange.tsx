import { useFocusEffect } from "@react-navigation/native";
import { type ComponentType, useCallback } from "react";
import { useStore } from "@/core/store";
import { resetNavigation } from "../service";

/**
 * Wraps screens that depend on the school's configuration. If the school's prices, theme or segments have changed, a
 * wrapped screen that gets the focus is replaced by the screen that asks the learner to reopen the app.
 */
export function WithTemplateConfigChangeListener<Props extends object>(
  Page: ComponentType<Props>,
): ComponentType<Props> {
  const Listener = (props: Props) => {
    const { pricingModelChanged, themeConfigChanged, isSegmentConfigChanged } =
      useStore("selectSchoolConfigData").schoolConfigData;
    const isOutdated = pricingModelChanged || themeConfigChanged || isSegmentConfigChanged;
    useFocusEffect(
      useCallback(() => {
        if (isOutdated) resetNavigation();
      }, [isOutdated]),
    );
    return <Page {...props} />;
  };
  return Listener;
}
