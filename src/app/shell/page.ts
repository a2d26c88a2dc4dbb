import type { ParamListBase } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { PageRoute, Route } from "@/navigation";

/** What the root stack hands to a page. */
export interface PageProps<Name extends Route> {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: PageRoute<Name>;
}
