import type { ParamListBase } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { RegisteredRoute } from "../plan/routes";
import type { PageRoute } from "./inFront";

/** What the root stack hands to a page. */
export interface PageProps<Name extends RegisteredRoute> {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: PageRoute<Name>;
}

/** A component, whatever else it can take. */
type Drawn<Props> = ((props: Props) => unknown) | (new (props: Props) => unknown);

/** Pages by route. Each reads the parameters that its own route has; its code runs when it is first opened. */
export type Pages = { [Name in RegisteredRoute]?: () => Drawn<PageProps<Name>> };
