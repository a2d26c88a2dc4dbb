import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { SegmentList } from "./SegmentList";
import type { SegmentPageProps } from "./segmentWrapper";
import { useSegmentChoice } from "./useSegmentChoice";

function Failure({ onBack, onRetry }: { onBack: () => void; onRetry: () => void }) {
  const { t } = useTranslation("segment");
  return (
    <>
      <TopNavBar title={t("segment")} navigationAction={onBack} accessoryRightList={[]} />
      <EmptyComponent message={t("segmentLoadFailed")} action={onRetry} actionText={t("common:tryAgain")} />
    </>
  );
}

/** One level of the school's segments after the other, up to the one that the learner belongs to. */
export function Segment(props: SegmentPageProps) {
  const { data, callbacks } = props;
  const choice = useSegmentChoice(props);
  useBackKey(() => {
    choice.goBack();
    return true;
  });
  const { segmentFetchStatus: status } = data;
  const isLoading = status === fetchStatus.IDLE || status === fetchStatus.IN_PROGRESS;
  return (
    <Layout level="4" style={styles.page}>
      {isLoading && <Loading size="tiny" status="primary" useThemeBackground />}
      {status === fetchStatus.FAILED && (
        <Failure onBack={choice.goBack} onRetry={callbacks.onFetchSegments} />
      )}
      {status === fetchStatus.SUCCESS && <SegmentList data={data} choice={choice} />}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
