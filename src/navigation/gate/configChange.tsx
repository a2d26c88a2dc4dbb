import { useFocusEffect } from "@react-navigation/native";
import { type ComponentType, useCallback } from "react";
import { useStore } from "@/core/store";
import { resetNavigation } from "../service";

/**
 * Wraps screens that were built from the school's configuration. When a newer one sells, looks or is divided
 * otherwise, they give way to the request to reopen the app, once the learner is back from what covers them.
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
