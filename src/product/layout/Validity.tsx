import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import type { CourseDetails } from "@/courses";
import { Icon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import type { ProductPageHelper } from "../page/model";

interface ValidityProps {
  product: CourseDetails | null;
  helper: Pick<ProductPageHelper, "expiersOn">;
}

/** How long the learner still has access to the product. Renders nothing if the access has no end or is over. */
export function Validity({ product, helper }: ValidityProps) {
  const text = helper.expiersOn(product?.studentCourseExpiryDate);
  if (!text) return null;
  return (
    <View style={styles.row}>
      <Icon name={iconConstants.calendar} />
      <Text category="s2">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 12 } });
