import { useFocusEffect } from "@react-navigation/native";
import { type ComponentType, useCallback } from "react";
import { useStore } from "@/core/store";
import { resetNavigation } from "../service";

/**
 * Wraps screens that depend on the school's configuration. When its prices, theme or segments have changed, the
 * screen is replaced by the request to reopen the app as soon as it has the focus.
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
