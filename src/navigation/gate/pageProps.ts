import type { ParamListBase } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { RegisteredRoute } from "../plan/routes";
import type { PageRoute } from "./inFront";

/** Props that the root stack passes to a page. */
export interface PageProps<Name extends RegisteredRoute> {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: PageRoute<Name>;
}

/** A function or class component that can be rendered with `Props`, even if it doesn't use all of them. */
type Drawn<Props> = ((props: Props) => unknown) | (new (props: Props) => unknown);

/**
 * Pages by route name. Each page accepts its own route's parameters. Its code is loaded when the page is
 * first opened.
 */
export type Pages = { [Name in RegisteredRoute]?: () => Drawn<PageProps<Name>> };
