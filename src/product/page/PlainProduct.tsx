/*
 * Shows a course or a bundle in a plain layout, using just the page data and the page's goBack.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { Text } from "@/ui-mobile/text";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ProductViewProps } from "./model";

/** Title, picture and price. */
export function PlainProduct({ data, callbacks }: ProductViewProps) {
  const { courseDetails, bundleDetails, coursePricing } = data.courseData;
  // The 32 is the page's padding of 16 on both sides, so a window 390 wide gives a picture 358
  // wide.
  const width = useWindowDimensions().width - 32;
  // If both are in the store, the course is shown, not the bundle around it.
  const product = courseDetails ?? bundleDetails;
  return (
    <>
      <TopNavBar title={data.backText} navigationIcon="back" navigationAction={callbacks.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <Thumbnail source={product?.courseImageUrl} width={width} ratio="16:9" />
        <Text category="h5">{product?.courseTitle}</Text>
        <Text>{coursePricing?.localizedActualPrice}</Text>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });
