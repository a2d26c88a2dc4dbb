/*
 * Draws one row in the list of tests that a certificate requires: its number, title, pass marks,
 * the learner's marks and the result. `resultOf` derives the result's text and colour together, so
 * the two can't disagree. A press hands the test's id and title to `goToTest`, and the caller
 * decides whether the test opens.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { twoDigits } from "@/core/utils";
import type { CertificateTest } from "@/courses";
import { type TextKey, useTranslation } from "@/i18n";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";

interface CertificateTestsProps {
  data: CertificateTest;
  index: number;
  goToTest: (id: number, title?: string | null) => void;
}

/**
 * Returns the text and the colour for the result of a test. Only missing marks mean that the learner hasn't taken the
 * test, because 0 marks can be the result of a failed test.
 */
function resultOf({ my_marks, pass_marks }: CertificateTest): [TextKey, "success" | "error" | "basic"] {
  // Empty marks have to be caught before the conversion below, because `Number(null)` and
  // `Number("")` are both 0 and would turn an untaken test into a failed one.
  if (my_marks === null || my_marks === undefined || my_marks === "") return ["Not_attempted", "basic"];
  // Both sides become numbers, since as strings "9" would rank above "10". Reaching the pass marks
  // exactly is enough: 40 of a required 40 passes.
  return Number(my_marks) >= Number(pass_marks) ? ["Pass", "success"] : ["Fail", "error"];
}

export function CertificateTests({ data: test, index, goToTest }: CertificateTestsProps) {
  const { t } = useTranslation();
  const [result, status] = resultOf(test);
  return (
    <Pressable role="button" onPress={() => goToTest(test.quiz_id, test.quiz_title)}>
      <View style={styles.row}>
        <Text category="s2" style={styles.number}>
          {twoDigits(index + 1)}
        </Text>
        <View style={styles.middle}>
          <Text category="s2">{String(test.quiz_title ?? "")}</Text>
          <Text category="c1" appearance="hint" style={styles.upper}>
            {`${t("product:qualifyingMarks")} ${test.pass_marks}`}
          </Text>
        </View>
        <View style={styles.end}>
          <Text category="s2">{test.my_marks ?? ""}</Text>
          <Text category="c2" status={status} style={styles.upper}>
            {t(result)}
          </Text>
        </View>
      </View>
      <Divider variant="full-bleed" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingVertical: 12 },
  middle: { flex: 1, gap: 4 },
  number: { minWidth: 24 },
  end: { alignItems: "flex-end", justifyContent: "flex-end", gap: 4 },
  upper: { textTransform: "uppercase" },
});
