/*
 * Lays out the catalogue page as a bar, an optional banner and the product list. The list reports
 * its scroll events to the bar through a ref, so the page itself keeps no scroll state.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { hasOwnApp, OwnAppBanner } from "../main-screen";
import { StoreBar } from "./StoreBar";
import type { StoreProps } from "./StoreFunction";
import { StoreProductList } from "./StoreProductList";

/** The school's product catalogue. */
export function StoreScreen({ data, callbacks }: StoreProps) {
  const bar = useRef<TopNavBarHandle>(null);
  // The banner and the list use this same value, so the list is told about the banner exactly when
  // it is rendered above it.
  const hasBanner = hasOwnApp(data.customerConfigData);
  return (
    <Layout level="4" style={styles.page}>
      <StoreBar ref={bar} data={data} callbacks={callbacks} />
      {hasBanner && <OwnAppBanner {...data.customerConfigData} />}
      <StoreProductList
        isPellumoBannerEnabled={hasBanner}
        onScrollFunction={(event) => bar.current?.handleScroll(event)}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
