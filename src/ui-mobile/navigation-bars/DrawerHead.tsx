/*
 * Builds the top of the drawer: a brand line from the school's configuration, and a profile row
 * that depends on whether the learner is signed in. `ProfileRow` switches only its texts and glyph
 * on that flag. The caller has to pass an `onPress` that matches it, because the row doesn't
 * choose a destination itself.
 */
import { StyleSheet, View } from "react-native";
import { pictureSource } from "@/assets";
import { useTranslation } from "@/i18n";
import { Avatar, Image } from "@/ui-mobile/images";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { DrawerGlyph, DrawerRowBody } from "./DrawerRow";
import type { DrawerData, DrawerUser } from "./models";

const styles = StyleSheet.create({
  brand: { flexDirection: "row", alignItems: "center" },
  fill: { flex: 1 },
});

/**
 * If `IS_PELLUMO_APP` is set, `school_name` is used without a fallback. Otherwise, `NAME` steps in
 * when `TOP_NAV_BAR_BRAND_NAME` is missing or empty.
 */
const brandNameOf = ({
  IS_PELLUMO_APP,
  school_name,
  TOP_NAV_BAR_BRAND_NAME,
  NAME,
}: DrawerData["customerConfig"]) => (IS_PELLUMO_APP ? school_name : TOP_NAV_BAR_BRAND_NAME || NAME);

/**
 * Logo and name don't depend on each other. The name takes the width that the logo leaves and is
 * cut to one line.
 */
export function DrawerBrand({ customerConfig, drawerConfig }: DrawerData) {
  const { sx } = useTheme();
  const logo = customerConfig.school_logo;
  return (
    <View style={[styles.brand, sx({ marginHorizontal: 4, marginTop: 4, marginBottom: 2 })]}>
      {logo && <Image source={{ uri: logo }} resizeMode="contain" style={sx({ size: 4, marginRight: 2 })} />}
      {Boolean(drawerConfig.isSchoolNameRequired) && (
        <Text category="p1" status="primary" numberOfLines={1} style={styles.fill}>
          {brandNameOf(customerConfig)}
        </Text>
      )}
    </View>
  );
}

/** A row with the learner's picture and name, which opens the profile. For visitors, the row opens the sign-in page. */
export function ProfileRow({ user, onPress }: { user: DrawerUser; onPress: () => void }) {
  const { t } = useTranslation("account");
  // While `isUserLoggedIn` is false, a name or email that is still present in `user` isn't shown.
  // The picture is passed on in both cases.
  const { isUserLoggedIn, userName, userEmail, userProfilePhoto } = user;
  return (
    <>
      <DrawerRowBody onPress={onPress}>
        <Avatar source={pictureSource(userProfilePhoto)} alt="" />
        <View style={styles.fill}>
          <Text category="s1" numberOfLines={1}>
            {isUserLoggedIn ? userName : t("signin")}
          </Text>
          {isUserLoggedIn && Boolean(userEmail) && (
            <Text category="c1" appearance="hint" numberOfLines={1}>
              {userEmail}
            </Text>
          )}
        </View>
        {isUserLoggedIn && <DrawerGlyph name="Edit" />}
      </DrawerRowBody>
      <Divider variant="full-bleed" />
    </>
  );
}
