/*
 * Shows the carousel with one picture at a time and with its neighbours in view, and a picture
 * tinted in two colours. Both carousels share the same three items.
 */
import { View } from "react-native";
import { assets } from "@/assets";
import { Carousel } from "@/ui-mobile/carousel";
import { DuoToneImage } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { GallerySection } from "../section";

const { defaultFeatured, defaultRecentEntity, defaultAlertBackground } = assets.images;
/**
 * The image also serves as the id, so the three images must differ from each other.
 */
const items = [defaultFeatured, defaultRecentEntity, defaultAlertBackground].map((image) => ({
  id: image,
  image,
}));

/**
 * A component because the first tone comes from the theme through a hook, which can't run while
 * the section list is being built at load. The first tone follows a change of theme; the second is
 * fixed.
 */
function TwoTones() {
  const theme = useKittenTheme();
  return (
    <DuoToneImage
      source="featuregraphics"
      tintColor={[theme["color-primary-500"], "#101426"]}
      style={{ height: 160, padding: 16, justifyContent: "flex-end" }}
      imageStyle={{ borderRadius: 8 }}
    >
      <Text category="h6" style={{ color: "#FFFFFF" }}>
        All courses for a year
      </Text>
    </DuoToneImage>
  );
}

// The carousel is as wide as the window, so it extends beyond the page's side margins.
const acrossTheScreen = { marginHorizontal: -16 };

/**
 * The carousels are wide specimens, since their negative margins of 16 cancel exactly the page's
 * padding and not that of a narrow cell.
 */
export const carousels: GallerySection = {
  title: "Carousels",
  specimens: [
    {
      name: "One at a time",
      isWide: true,
      show: <Carousel items={items} containerStyle={acrossTheScreen} />,
    },
    {
      name: "With neighbours",
      isWide: true,
      show: (
        <Carousel items={items} centerMode height={160} itemWidth={280} containerStyle={acrossTheScreen} />
      ),
    },
    {
      name: "Two tones",
      show: (
        <View>
          <TwoTones />
        </View>
      ),
    },
  ],
};
