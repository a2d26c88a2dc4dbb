import { StyleSheet, View } from "react-native";
import { ListShapes } from "@/platform/splash";
import { lateView } from "@/ui-mobile/late-views";
import { Loading } from "@/ui-mobile/loading";
import type { MainProductsListProps } from "./content";

declare global {
  interface LateViews {
    mainProductsList: MainProductsListProps;
  }
}

/** Stands in place of the products until they have come. */
export const ListLoading = () => (
  <View style={styles.full}>
    <Loading useThemeBackground size="small" />
    <ListShapes />
  </View>
);

/** The products of a main screen. Their code comes while the products themselves are asked for. */
export const MainProductsList = lateView("mainProductsList", ListLoading);

const styles = StyleSheet.create({ full: { flex: 1 } });
