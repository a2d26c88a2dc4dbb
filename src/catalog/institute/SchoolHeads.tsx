import { StyleSheet, View } from "react-native";
import { assets } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import { useRoomWidth } from "@/ui-mobile/column";
import { Image } from "@/ui-mobile/images";
import { Card, Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Thumbnail, usePictureHeight } from "@/ui-mobile/thumbnails";
import type { InstitutePageInfo } from "./institutePage";

const { featuregraphics } = assets.images;

/** Round, with an edge: it lies on a picture that may show the same. */
function Logo({ top }: { top: number }) {
  const { theme } = useTheme();
  const borderColor = useKittenTheme()["background-basic-color-4"];
  const size = theme.space[9];
  return (
    <View style={[styles.logo, { top, borderColor }]}>
      <Image source={{ uri: assets.logo.logo }} resizeMode="contain" style={{ width: size, height: size }} />
    </View>
  );
}

/** The picture that the school's own app brings along, with its logo, and its motto below. */
export function BuiltHead({ FEATURE_GRAPGICS_LOGO: hasBrand, TAGLINE }: CustomerConfig) {
  const width = useRoomWidth();
  const height = usePictureHeight(width, "16:9");
  const { sx } = useTheme();
  return (
    <View>
      <Thumbnail source={featuregraphics} width={width} ratio="16:9" borderRadius="small" />
      {hasBrand ? <Logo top={height * 0.877 - 35} /> : null}
      {hasBrand && TAGLINE ? (
        <Text category="s1" status="primary" style={[styles.tagline, sx({ marginTop: 3 })]}>
          {TAGLINE}
        </Text>
      ) : null}
    </View>
  );
}

interface SchoolHeadProps {
  school: InstitutePageInfo;
  /** Of the school's configuration, where the school tells no other. */
  logo?: string | null;
}

/** The picture that the school shows of itself. */
export function SchoolHead({ school, logo }: SchoolHeadProps) {
  const width = useRoomWidth();
  const { theme } = useTheme();
  const ground = useKittenTheme()["color-primary-100"];
  const size = theme.sizes[10];
  if (!school.logo && logo)
    return (
      <Card disabled style={styles.centred}>
        <Image source={{ uri: logo }} resizeMode="contain" style={{ width: size, height: size }} />
      </Card>
    );
  return (
    // A logo is shown whole, of whatever shape it is.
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

/** Stands below what a school tells about itself, unless the app is all its own. */
export function PlatformLogo() {
  const { theme } = useTheme();
  const source = { uri: assets.logo.tavoroLogo };
  return <Image source={source} resizeMode="contain" style={[styles.platform, { height: theme.space[4] }]} />;
}

const styles = StyleSheet.create({
  platform: { width: "100%" },
  logo: { position: "absolute", alignSelf: "center", borderWidth: 3, borderRadius: 50, overflow: "hidden" },
  tagline: { textAlign: "center" },
  centred: { alignItems: "center" },
});
