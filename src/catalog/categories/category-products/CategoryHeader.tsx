/*
 * Draws the top of a category page: a transparent bar with a general title, then the category's
 * picture and name, and its description if there is one.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

interface CategoryHeaderProps {
  name: string;
  picture?: string | null;
  /**
   * A missing or empty description renders `null`. With `&&`, an empty string would end up
   * directly inside a `View`, which React Native rejects.
   */
  description?: string;
  navigateBack: () => unknown;
}

const SIZE = 56;

export function CategoryHeader({ name, picture, description, navigateBack }: CategoryHeaderProps) {
  const { t } = useTranslation("product");
  // Scaled once and used for both the thumbnail and the box around it, so the two can't differ in
  // width.
  const width = moderateScale(SIZE);
  return (
    <View>
      <TopNavBar
        transparent
        alignment="center"
        bottomShadow={false}
        title={t("categories")}
        navigationAction={navigateBack}
      />
      <View style={styles.row}>
        <View style={{ width }}>
          <Thumbnail
            source={picture}
            title={name}
            width={width}
            ratio="1:1"
            borderRadius="small"
            thumbnailDefaultTextCount={1}
          />
        </View>
        <Text category="h6" role="heading" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  name: { maxWidth: "70%" },
  description: { paddingHorizontal: 16, paddingVertical: 8 },
});
