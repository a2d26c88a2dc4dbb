import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Loading } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { fetchType } from "../feeds/constants";

interface ListEndProps {
  status: number;
  kind: number;
  /** Whether the list has posts and no further pages. */
  isComplete: boolean;
}

export const isLoading = (status: number) =>
  status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS;

/**
 * Shows a spinner or the text at the end of the list. While further pages load, it shows nothing, because the
 * list component has a spinner of its own.
 */
export function ListEnd({ status, kind, isComplete }: ListEndProps) {
  const { t } = useTranslation("newsfeed");
  if (isLoading(status) && kind === fetchType.REFRESH)
    return <Loading size="medium" status="primary" style={styles.end} />;
  if (!isComplete || isLoading(status)) return null;
  return (
    <Text category="c1" style={[styles.end, styles.text]}>
      {t("youAreAllCaughtUp")}
    </Text>
  );
}

const styles = StyleSheet.create({
  end: { minHeight: 56, paddingVertical: 16 },
  text: { textAlign: "center" },
});
