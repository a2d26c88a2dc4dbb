import { StyleSheet, View } from "react-native";
import { ListShapes } from "@/platform/splash";
import { lateView } from "@/ui-mobile/late-views";
import { Loading } from "@/ui-mobile/loading";
import { useScreenOf } from "@/ui-mobile/theme";
import { WidgetsAhead } from "../widgets/ProductWidgetList";
import type { MainProductsListProps } from "./content";

declare global {
  interface LateViews {
    mainProductsList: MainProductsListProps;
  }
}

/** Shown until the products and the code for their list have loaded. */
export const ListLoading = ({ screen }: Pick<MainProductsListProps, "screen">) => (
  <View style={styles.full}>
    <Loading useThemeBackground size="small" />
    <ListShapes />
    <WidgetsAhead header={useScreenOf(screen).header} />
  </View>
);

/** The products of a main screen. The code for the list loads while the products are being fetched. */
export const MainProductsList = lateView("mainProductsList", ListLoading);

const styles = StyleSheet.create({ full: { flex: 1 } });
