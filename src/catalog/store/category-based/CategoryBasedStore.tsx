import { useRef } from "react";
import { StyleSheet } from "react-native";
import { lateView } from "@/ui-mobile/late-views";
import { Layout } from "@/ui-mobile/layout";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { StoreBar } from "../StoreBar";
import type { StoreProps } from "../StoreFunction";
import type { CategoryContentProps } from "./MainContent";

declare global {
  interface LateViews {
    categoryStoreContent: CategoryContentProps;
  }
}

// The content is loaded lazily, because few schools use this layout.
const MainContent = lateView("categoryStoreContent");

/** The school's product catalogue, with one row for each category. */
export function CategoryBasedStore(props: StoreProps) {
  const bar = useRef<TopNavBarHandle>(null);
  return (
    <Layout level="4" style={styles.page}>
      <StoreBar ref={bar} data={props.data} callbacks={props.callbacks} />
      <MainContent {...props} onScroll={(event) => bar.current?.handleScroll(event)} />
    </Layout>
  );
}

export { CategoryBasedStore as CategoryBasedStoreScreen };

const styles = StyleSheet.create({ page: { flex: 1 } });
