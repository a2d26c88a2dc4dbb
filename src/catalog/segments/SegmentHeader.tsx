/*
 * Shows the school's logo, a greeting and the learner's saved segment above the list. The logo and
 * the greeting are left out if their data is empty. Without a saved segment, the text asks the
 * learner to select one.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { useColumn } from "@/ui-mobile/column";
import { Image } from "@/ui-mobile/images";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { placeOf } from "./levels";
import type { SegmentData } from "./SegmentDetailsUtils";

/** A greeting that names the learner's segment, such as an exam or a year. */
export function SegmentHeader({ data, isScrolled }: { data: SegmentData; isScrolled: boolean }) {
  // `userSegmentId` is the saved segment, not the card selected in the list, so the text doesn't
  // follow each press.
  const { schoolLogo, userName, userSegmentId, segmentList } = data;
  const { t } = useTranslation("segment");
  const theme = useKittenTheme();
  const { sx } = useTheme();
  // Only the colour changes with scrolling. The line keeps its width of 1, so the content below
  // doesn't move.
  const line = { borderColor: isScrolled ? theme["border-basic-color-2"] : "transparent" };
  const box = { width: 8, height: 8, borderRadius: 2, backgroundColor: theme["background-basic-color-4"] };
  // `placeOf` supplies the name and its path: for a segment "Physics" within "Science" within
  // "Year 2", the ancestors are " (Year 2 > Science)".
  return (
    <View style={useColumn("text", [styles.header, sx({ padding: 4, columnGap: 3 }), line])}>
      {schoolLogo ? (
        <View style={[styles.logo, sx(box)]}>
          <Image source={{ uri: schoolLogo }} resizeMode="contain" style={sx({ width: 8, height: 8 })} />
        </View>
      ) : null}
      <View style={styles.words}>
        {userName ? <Text category="h6">{t("segmentNameIntro", { userName })}</Text> : null}
        <Text category="s1">
          {userSegmentId ? t("currentSegmentText", placeOf(userSegmentId, segmentList)) : t("selectSegment")}
        </Text>
      </View>
    </View>
  );
}

/**
 * `overflow` clips the logo to the rounded corners of its box.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", borderBottomWidth: 1 },
  logo: { overflow: "hidden" },
  words: { flex: 1 },
});
