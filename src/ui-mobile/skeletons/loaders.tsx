/*
 * Builds the placeholders that are shown in place of rows of pictures, live classes, banners and
 * recent products. Each loader wraps its `Shape`s in a `Shimmer`, which gives them their colours
 * and clips what is too wide. Sizes go through `ms`, and the number of repeated shapes comes from
 * `fillScreen` during rendering.
 */
import { Dimensions, StyleSheet, View } from "react-native";
import { useRail } from "@/ui-mobile/column";
import { moderateScale as ms } from "@/ui-mobile/sizes";
import { Shape, Shimmer } from "./Shimmer";
import { useColorBasedOnColorModeChosen } from "./useColorBasedOnColorModeChosen";

/** Returns one index for each shape of this width that fits on the screen. */
const fillScreen = (width: number) =>
  Array.from({ length: Math.trunc(Dimensions.get("screen").width / width) }, (_, position) => position);

/**
 * The size and corners of a shape, as a plain object that callers can spread and extend with
 * margins.
 */
const bar = (width: number, height: number, borderRadius: number) => ({ width, height, borderRadius });

interface ColumnsProps {
  /**
   * Should be `ms(60)` wide, because `Columns` counts its columns with that width. The count
   * ignores the padding: where `ms` changes nothing, a screen of 350 gets 5 columns of 75, and the
   * last one runs over the edge.
   */
  picture: object;
  caption: object;
}

/** Placeholder for a row of pictures, each with a short caption. */
const Columns = ({ picture, caption }: ColumnsProps) => (
  <Shimmer colors={useColorBasedOnColorModeChosen()} style={useRail()}>
    <View style={styles.columns}>
      {fillScreen(ms(60)).map((position) => (
        <View key={position} style={styles.column}>
          <Shape style={picture} />
          <Shape style={caption} />
        </View>
      ))}
    </View>
  </Shimmer>
);

/**
 * The radius is more than half of the side, which makes the pictures circles.
 */
export const PostTypesSkeletonLoader = () => (
  <Columns
    picture={bar(ms(60), ms(60), ms(50))}
    caption={{ ...bar(ms(24), ms(8), ms(4)), marginTop: ms(4) }}
  />
);

export const CategorySkeletonLoader = () => (
  <Columns picture={bar(ms(60), ms(60), ms(8))} caption={{ ...bar(ms(40), ms(8), ms(4)), marginTop: 4 }} />
);

/**
 * One shape for the title, then as many tiles as fit by width alone, without their margins. A
 * screen narrower than one tile shows only the title.
 */
export const LiveClassAlertSkeletonLoader = () => (
  <Shimmer colors={useColorBasedOnColorModeChosen()} style={useRail()}>
    <Shape style={{ ...bar(ms(40), ms(15), 8), ...title }} />
    <View style={[styles.row, { alignItems: "center" }]}>
      {fillScreen(ms(160)).map((position) => (
        <Shape key={position} style={{ ...bar(ms(160), ms(160), ms(8)), marginRight: ms(12) }} />
      ))}
    </View>
  </Shimmer>
);

/**
 * The 40 leaves room for a margin of 20 on both sides. The left one is scaled by `ms`, the 40
 * isn't.
 */
export const PromoImagesSkeletonLoader = () => (
  <Shimmer colors={useColorBasedOnColorModeChosen()}>
    <View style={styles.row}>
      <Shape style={bar(Dimensions.get("screen").width - 40, ms(80), ms(8))} />
    </View>
  </Shimmer>
);

/**
 * Placeholder for the list of recently opened products. As in that list, the second card extends beyond the screen's
 * edge.
 */
export const RecentAccessedProductSkeletonLoader = () => (
  <Shimmer colors={useColorBasedOnColorModeChosen()} style={useRail()}>
    <Shape style={{ ...bar(ms(40), ms(15), ms(8)), ...title }} />
    <View style={styles.row}>
      <Shape style={bar(Dimensions.get("screen").width - 100, ms(80), ms(8))} />
      <Shape style={{ ...bar(Dimensions.get("screen").width - 80, ms(80), ms(8)), marginLeft: ms(20) }} />
    </View>
  </Shimmer>
);

/**
 * The loaders above use these constants only when they render, by which time the module has been
 * evaluated.
 */
const title = { marginTop: ms(20), marginLeft: ms(20) };
const styles = StyleSheet.create({
  columns: { flexDirection: "row", marginTop: ms(10), marginBottom: ms(20) },
  column: { alignItems: "center", paddingLeft: ms(15) },
  row: { flexDirection: "row", marginLeft: ms(20), marginTop: ms(10) },
});
