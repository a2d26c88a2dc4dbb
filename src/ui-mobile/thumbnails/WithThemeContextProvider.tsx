import type { ComponentType, Ref } from "react";
import {
  type ColorTheme,
  type StyleScales,
  type TavoroContext,
  useKittenTheme,
  useTavoroCtx,
  useTheme,
} from "@/ui-mobile/theme";

/** Theme data for class components, which can't use hooks. */
export interface ThemeContextProps extends StyleScales {
  uiKittenTheme: ColorTheme;
  tavorContext: TavoroContext;
}

/**
 * Passes the theme's lengths, its colours and the app context to a component as props. These props override props with
 * the same names that the parent passes.
 */
export function WithThemeContextProvider<Props extends object>(
  Component: ComponentType<Props>,
  _options?: unknown,
) {
  type Own = Omit<Props, keyof ThemeContextProps> & { forwardedRef?: Ref<unknown> };
  return function WithThemeContext({ forwardedRef, ...own }: Own) {
    const { sx, theme } = useTheme();
    const given: ThemeContextProps = {
      sx,
      theme,
      uiKittenTheme: useKittenTheme(),
      tavorContext: useTavoroCtx(),
    };
    const reference = forwardedRef ? { ref: forwardedRef } : undefined;
    return <Component {...({ ...own, ...given, ...reference } as unknown as Props)} />;
  };
}
