import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { pictureSource } from "@/assets";
import { Picture } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

/** The fields of the school's configuration that the top bar uses for the school's logo and name. */
export interface SchoolBrand {
  school_logo?: string | null;
  /** Whether this is the shared app of several institutes, and not the app of a single school. */
  IS_PELLUMO_APP?: boolean;
  TOP_NAV_BAR_BRAND_NAME?: string | null;
  NAME?: string | null;
  school_name?: string | null;
}

interface BrandRowProps {
  school: SchoolBrand;
  hasLogo: boolean;
  hasName: boolean;
  nameWidth: number;
}

const brandNameOf = ({ IS_PELLUMO_APP, school_name, TOP_NAV_BAR_BRAND_NAME, NAME }: SchoolBrand) =>
  IS_PELLUMO_APP ? school_name : TOP_NAV_BAR_BRAND_NAME || NAME;

/** The school's logo. While it loads, or if it can't be loaded, the logo from the app's build is shown. */
function Logo({ address }: { address?: string | null }) {
  const [loaded, setLoaded] = useState<string>();
  const { sx } = useTheme();
  const box = sx({ size: 4 });
  return (
    <View style={[box, sx({ marginHorizontal: 1 })]}>
      {(!address || loaded !== address) && (
        <Image source={pictureSource("logo")} resizeMode="contain" style={box} />
      )}
      {address ? (
        <Picture
          source={{ uri: address }}
          resizeMode="contain"
          style={[box, styles.over]}
          onLoad={() => setLoaded(address)}
        />
      ) : null}
    </View>
  );
}

/** The school's logo and name, which replace the title on screens with a drawer. */
export const BrandRow = ({ school, hasLogo, hasName, nameWidth }: BrandRowProps) => (
  <View style={styles.row}>
    {hasLogo && <Logo key={school.school_logo} address={school.school_logo} />}
    {hasName && (
      <Text
        category="p1"
        status="primary"
        role="heading"
        level={1}
        numberOfLines={1}
        style={[styles.name, { maxWidth: nameWidth }]}
      >
        {brandNameOf(school)}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  name: { flexShrink: 1 },
  over: { position: "absolute" },
});
