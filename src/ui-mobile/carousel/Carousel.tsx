import {
  type ColorValue,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { useAvailableWidth } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { carousel } from "@/ui-mobile/sizes";
import { useTheme } from "@/ui-mobile/theme";
import { Dots } from "./Dots";
import { Slide } from "./Slide";
import { useTrack } from "./useTrack";

export interface CarouselItem {
  id?: string | number;
  /** URL of the image. */
  image: string;
  /** Label for screen readers. Without a label they read the slide's position. */
  label?: string | null;
}

export interface CarouselProps {
  items?: readonly CarouselItem[];
  onPress?: (id: string | number) => void;
  height?: number;
  /** Centres slides of `itemWidth` and shows the edges of their neighbours. Such a carousel always loops. */
  centerMode?: boolean;
  itemWidth?: number;
  infinite?: boolean;
  dots?: boolean;
  activeDotColor?: ColorValue;
  dotStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ImageStyle>;
}

// In browsers, these styles make the carousel stop at a slide. On phones, `snapToInterval` does this.
const snapStrip = { scrollSnapType: "x mandatory" } as ViewStyle;
const snapSlide = { scrollSnapAlign: "center", scrollSnapStop: "always" } as ViewStyle;

const nothing = () => undefined;

/** Maximum width of a slide. In a wide window, a slide of the full width would show only a thin strip of its image. */
const WIDEST_SLIDE = 480;

function Slides({ items = [], ...props }: CarouselProps) {
  const { centerMode = false, itemWidth = carousel.WIDTH, infinite = false, dots = true } = props;
  const { height = carousel.XS_HEIGHT, onPress = nothing, style, activeDotColor, dotStyle } = props;
  const width = useAvailableWidth();
  const slideWidth = Math.min(centerMode ? itemWidth : WIDEST_SLIDE, width);
  const isLooping = (centerMode || infinite) && items.length > 1;
  const { active, goTo, stripProps } = useTrack({ count: items.length, slideWidth, isLooping });
  const strip = isLooping ? [...items, ...items, ...items] : items;
  return (
    <>
      <ScrollView
        {...stripProps}
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={slideWidth}
        disableIntervalMomentum={!centerMode}
        style={snapStrip}
        contentContainerStyle={{ paddingHorizontal: (width - slideWidth) / 2 }}
      >
        {strip.map(({ id = "", image, label }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: slides keep their order, and ids may be missing
          <View key={place} style={[snapSlide, { width: slideWidth }]}>
            <Slide
              {...{ image, height, centerMode, style }}
              name={label || `${(place % items.length) + 1} / ${items.length}`}
              isCopy={isLooping && Math.floor(place / items.length) !== 1}
              onPress={() => onPress(id)}
            />
          </View>
        ))}
      </ScrollView>
      {dots && <Dots {...{ active, activeDotColor, dotStyle }} count={items.length} onSelect={goTo} />}
    </>
  );
}

export function Carousel({ containerStyle, ...slides }: CarouselProps) {
  const { sx } = useTheme();
  if (!slides.items?.length) return null;
  return (
    <Layout level="4" style={[sx({ marginTop: 2 }), containerStyle]}>
      <Slides {...slides} />
    </Layout>
  );
}
