import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { type ComponentType, useEffect, useRef } from "react";
import { useStore } from "@/core/store";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { heldPage } from "./heldPage";
import { isCurrentVisit, type PageRoute } from "./inFront";

const centred = { flex: 1, alignItems: "center", justifyContent: "center" } as const;

/**
 * Re-renders a screen only while the store reports it as the current screen. At other times, the last rendered
 * content stays visible.
 */
export function navigator<Props extends { route: PageRoute }>(
  Page: ComponentType<Props>,
  showSpinner = false,
): ComponentType<Props> {
  const Held = heldPage(Page);
  return function navigatorInner(props: Props) {
    const current = useStore("selectNavigationCurrentScreen", "selectNavigationCurrentNavId");
    const { route } = props;
    const isStale =
      route.params?.navigationId !== undefined &&
      (route.name !== current.navigationCurrentScreen ||
        !isCurrentVisit(route, current.navigationCurrentNavId));
    const wasDrawn = useRef(false);
    useEffect(() => {
      if (isStale) logRefusal(route.name, wasDrawn.current);
      else wasDrawn.current = true;
    });
    const empty = isStale && <Layout style={centred}>{showSpinner && <Loading />}</Layout>;
    return <Held isHeld={isStale} waiting={empty || undefined} page={props} />;
  };
}

const logRefusal = (name: string, wasDrawn: boolean) =>
  wasDrawn
    ? console.log("Navigator Not allowing to update the component ", name, "in shouldComponentUpdate!!!!!!!!")
    : console.log("Navigator Not allowing to render the component ", name, "in render!!!!!!!!");

/**
 * Passes `isScreenFocused` to a component. Despite its name, this wrapper doesn't prevent any renders. The component
 * itself decides what to do while its screen isn't focused.
 */
export const withRenderOnlyWhenScreenIsFocused =
  <Props extends object>(Inner: ComponentType<Props & { isScreenFocused: boolean }>) =>
  (props: Props) => <Inner {...props} isScreenFocused={useIsFocused()} />;

export const withNavRouteProps =
  <Props extends object>(
    Inner: ComponentType<Props & { navigation: ReturnType<typeof useNavigation>; route: PageRoute }>,
  ) =>
  (props: Props) => <Inner {...props} navigation={useNavigation()} route={useRoute()} />;
