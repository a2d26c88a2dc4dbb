import { useIsFocused } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { CourseDetails } from "@/courses";
import { useColumnWidth } from "@/ui-mobile/column";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { CoursePreviewThumbnail } from "@/ui-mobile/product-page";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { ViewportScroll } from "@/ui-mobile/viewport";
import type { ProductViewProps } from "../page/model";

interface ProductFrameProps {
  view: ProductViewProps;
  /** The course or bundle that the page is about. */
  product: CourseDetails | null;
  children: ReactNode;
  /** Fixed at the bottom of the screen. */
  foot?: ReactNode;
}

const MARGIN = 16;

/** Cancels out the page's margins, for content that reaches the edges of the screen. */
export const wide = { marginHorizontal: -MARGIN };

/** Page of a product, with the product's picture or video at the top. */
export function ProductFrame({ view, product, children, foot }: ProductFrameProps) {
  const { data, callbacks } = view;
  const isCovered = !useIsFocused();
  const width = useColumnWidth("text") - 2 * MARGIN;
  return (
    <PageFrame title={data.backText} onBack={callbacks.goBack}>
      {product ? (
        <KeyboardFrame>
          <ViewportScroll>
            <View style={styles.column}>
              <CoursePreviewThumbnail
                courseDetails={product}
                width={width}
                isCovered={isCovered}
                onPlay={callbacks.doUpdatePromoVideoTimeStamp}
              />
              {children}
            </View>
          </ViewportScroll>
          {foot}
        </KeyboardFrame>
      ) : (
        <ErrorComponent refresh={callbacks.errorCallbacks.onHandleRefresh} />
      )}
    </PageFrame>
  );
}

const styles = StyleSheet.create({ column: { padding: MARGIN, paddingTop: 8, paddingBottom: 32, gap: 20 } });
