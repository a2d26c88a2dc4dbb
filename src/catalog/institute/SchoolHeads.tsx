/*
 * Draws the pictures for the information about a school: a header from the bundled graphic, a
 * header from a logo URL, and the platform's logo. The two headers take their width from
 * `useAvailableWidth`. `BuiltHead` can also lay a round logo and a tagline over the lower part of
 * its picture.
 */
import { StyleSheet, View } from "react-native";
import { assets } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import { useAvailableWidth } from "@/ui-mobile/column";
import { Image } from "@/ui-mobile/images";
import { Card, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Thumbnail, usePictureHeight } from "@/ui-mobile/thumbnails";
import type { InstitutePageInfo } from "./institutePage";

/**
 * The same bundled graphic serves as the wide header and, cut to a circle, as the logo on top of
 * it.
 */
const { featuregraphics } = assets.images;

/**
 * The logo and the tagline each have an opaque ground of their own, because they lie partly over
 * the picture. An empty or missing tagline is left out, ground included.
 */
function Brand({ tagline }: { tagline?: string }) {
  const { theme, sx } = useTheme();
  const ground = { backgroundColor: useKittenTheme()["background-basic-color-4"] };
  const size = theme.space[9];
  return (
    <>
      <View style={[styles.logo, ground, { width: size }]}>
        <Thumbnail source={featuregraphics} width={size} ratio="1:1" borderRadius="circle" />
      </View>
      {tagline ? (
        <Text status="primary" style={[styles.tagline, ground, sx({ paddingHorizontal: 2, marginTop: 1 })]}>
          {tagline}
        </Text>
      ) : null}
    </>
  );
}

/** The header picture that is bundled with the school's own app. */
export function BuiltHead({ FEATURE_GRAPGICS_LOGO: hasBrand, TAGLINE }: CustomerConfig) {
  const width = useAvailableWidth();
  // Needed as a number to place the brand below. The ratio has to match the one given to the
  // `Thumbnail`, or the brand would sit at the wrong height.
  const height = usePictureHeight(width, "16:9");
  // The brand's position follows the height of the picture. At a height of 200, `top` is 200 ×
  // 0.877 − 35 = 140.4, so the brand starts about 60 above the lower edge, and whatever is taller
  // than that hangs over the edge. Being absolutely positioned, it adds nothing to the height of
  // this view.
  return (
    <View>
      <Thumbnail source={featuregraphics} width={width} ratio="16:9" borderRadius="small" />
      {hasBrand ? (
        <View style={[styles.brand, { top: height * 0.877 - 35 }]}>
          <Brand tagline={TAGLINE} />
        </View>
      ) : null}
    </View>
  );
}

interface SchoolHeadProps {
  school: InstitutePageInfo;
  /** The logo from the school's configuration. It is used if `school` has none. */
  logo?: string | null;
}

/** The school's logo as a header picture. */
export function SchoolHead({ school, logo }: SchoolHeadProps) {
  const width = useAvailableWidth();
  const { theme } = useTheme();
  const ground = useKittenTheme()["color-primary-100"];
  const size = theme.sizes[10];
  // The configured logo is used only if the school has none, whether null, undefined or empty. If
  // both are missing, the code goes on to the thumbnail, which then has no picture source but
  // still gets the school's name as its title.
  if (!school.logo && logo)
    return (
      <Card disabled style={styles.centred}>
        <Image source={{ uri: logo }} resizeMode="contain" style={{ width: size, height: size }} />
      </Card>
    );
  // Both entries of `bgColor` repeat the colour of the surrounding view, so the space around a
  // logo that doesn't fill the thumbnail blends in.
  return (
    <View style={{ backgroundColor: ground }}>
      <Thumbnail
        source={school.logo}
        resizeMode="contain"
        title={school.name}
        width={width}
        bgColor={[ground, ground]}
      />
    </View>
  );
}

/** The logo of the company that provides the app to schools, shown below the information about a school. */
export function PlatformLogo() {
  // The picture has the full width but a fixed height, and `contain` scales it to fit without
  // cropping.
  const { theme } = useTheme();
  const source = { uri: assets.logo.tavoroLogo };
  return <Image source={source} resizeMode="contain" style={[styles.platform, { height: theme.space[4] }]} />;
}

const styles = StyleSheet.create({
  platform: { width: "100%" },
  brand: { position: "absolute", left: 0, right: 0, alignItems: "center" },
  logo: { borderRadius: 50, overflow: "hidden" },
  tagline: { borderRadius: 8, overflow: "hidden", textAlign: "center" },
  centred: { alignItems: "center" },
});
