import { StyleSheet, View } from "react-native";
import { CourseType } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Image } from "@/ui-mobile/images";
import { CourseThumbnail } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";

interface CheckoutPreviewProps {
  courseType?: number;
  image?: string | null;
  title: string;
  overallValidity?: string;
  /** Shows a link that opens the list of plans. */
  showValidityChange?: boolean;
  onValidityChangeClick?: (isOpen: true) => void;
}

const grounds: Record<number, string> = {
  [CourseType.TEST]: "testBackground",
  [CourseType.BUNDLE]: "bundleBackground",
  [CourseType.TEST_SERIES]: "seriesBackground",
};

/** The background colour from the theme for a product without an image. */
export const getBgColorForThumbnail = (courseType = 0): string => grounds[courseType] ?? "courseBackground";

/** The product that is being bought. */
export function CheckoutPreview(props: CheckoutPreviewProps) {
  const { courseType, image, title, overallValidity, showValidityChange, onValidityChangeClick } = props;
  const { t } = useTranslation("product");
  return (
    <View style={styles.row}>
      {image ? (
        <Image source={{ uri: image }} style={styles.picture} resizeMode="cover" />
      ) : (
        <CourseThumbnail
          courseTitle={title}
          backgroundColor={getBgColorForThumbnail(courseType)}
          borderRadius="small"
          style={styles.picture}
        />
      )}
      <View style={styles.words}>
        <Text category="s1" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {overallValidity ? (
          <Text category="c1" appearance="hint">
            {overallValidity}
          </Text>
        ) : null}
        {showValidityChange && (
          <Text category="s2" status="primary" role="button" onPress={() => onValidityChangeClick?.(true)}>
            {t("changePlan")}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  picture: { width: 120, minHeight: 72, borderRadius: 4, overflow: "hidden" },
  words: { flex: 1, gap: 4 },
  // Keeps the title next to the image, even if the title is written from right to left.
  title: { textAlign: "left" },
});
