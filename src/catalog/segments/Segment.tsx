/*
 * Connects the segment page's data and callbacks to its display. The choice made by the learner
 * lives in `useSegmentChoice`, and this component passes it to the list or uses its `goBack` for
 * leaving. Until the segments have been fetched, a titled frame shows either a loading sign or,
 * after a failure, a message with a button that fetches again.
 */
import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { SegmentList } from "./SegmentList";
import type { SegmentPageProps } from "./segmentWrapper";
import { useSegmentChoice } from "./useSegmentChoice";

/**
 * Shows the school's segments, such as exams or years, level by level, until the learner has chosen a segment
 * that contains no other segments.
 */
export function Segment(props: SegmentPageProps) {
  const { data, callbacks } = props;
  const { t } = useTranslation("segment");
  const choice = useSegmentChoice(props);
  // The device's back key takes the same way as the back button of the frame. Returning true marks
  // the key press as handled.
  useBackKey(() => {
    choice.goBack();
    return true;
  });
  const { segmentFetchStatus: status } = data;
  // IDLE also ends up here and shows the loading sign, so the list is never drawn before a
  // successful fetch.
  if (status !== fetchStatus.SUCCESS)
    return (
      <PageFrame title={t("segment")} onBack={choice.goBack}>
        {status === fetchStatus.FAILED ? (
          <EmptyComponent
            message={t("segmentLoadFailed")}
            action={callbacks.onFetchSegments}
            actionText={t("common:tryAgain")}
          />
        ) : (
          <Loading size="tiny" status="primary" />
        )}
      </PageFrame>
    );
  return (
    <Layout level="4" style={styles.page}>
      <SegmentList data={data} choice={choice} />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
