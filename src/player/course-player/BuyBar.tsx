/*
 * Reads the purchase data of the course and either draws nothing or a row with the course title
 * and the enrolment button. The title of a bundle takes precedence over that of the course.
 */
import { StyleSheet, View } from "react-native";
import { usePurchase } from "@/product";
import { useColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { EnrollmentButton } from "@/ui-mobile/purchase";
import { Text } from "@/ui-mobile/text";

/** Purchase bar below the lesson, for courses that aren't bought or have an overdue instalment. */
export function BuyBar({ instalmentDueExpired }: { instalmentDueExpired: boolean }) {
  const { data, callbacks } = usePurchase();
  const bar = useColumn("text", styles.bar);
  const { bundleDetails, courseDetails } = data.courseData;
  // A bought course with an overdue instalment still gets the bar, and the button receives the
  // same flag. This return must stay below the hooks.
  if (data.courseAccessData.isCoursePurchased && !instalmentDueExpired) return null;
  return (
    <Layout level="4" style={bar}>
      <View style={styles.title}>
        <Text category="s1" numberOfLines={2}>
          {bundleDetails?.courseTitle || courseDetails?.courseTitle}
        </Text>
      </View>
      <EnrollmentButton mode="player" data={{ ...data, instalmentDueExpired }} callbacks={callbacks} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingVertical: 8,
    gap: 12,
  },
  title: { flexShrink: 1, maxWidth: "65%" },
});
