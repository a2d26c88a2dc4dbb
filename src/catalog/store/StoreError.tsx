/*
 * Shows the error of a failed product fetch with a way to fetch again. Both come from the store
 * page's props through usePlainState, and the padding keeps the content below the navigation bar.
 */
import { StyleSheet, View } from "react-native";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import type { StoreProps } from "./StoreFunction";

export function StoreError() {
  const { message, tryAgain } = usePlainState(({ data, callbacks }: StoreProps) => ({
    message: data.productsError?.errorMessage,
    tryAgain: callbacks.onReFetchProducts,
  }));
  return (
    <View style={styles.belowBar}>
      <ErrorComponent errorBody={message} refresh={tryAgain} />
    </View>
  );
}

const styles = StyleSheet.create({ belowBar: { flex: 1, paddingTop: topNavBar.HEIGHT } });
