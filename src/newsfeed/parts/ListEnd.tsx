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
 * Loading state or end of the list, shown below the last post. While further pages load, the list component shows its
 * own loading state.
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
