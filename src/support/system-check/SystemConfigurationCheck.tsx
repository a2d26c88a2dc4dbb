/*
 * Shows the progress of the diagnosis and leads the learner from there to a support request. For a
 * technical issue, the test video and the help button appear once the report is uploaded, and the
 * video must have been tried before a form opens. A failed device check or upload skips that
 * condition. The screen holds the diagnosis and the state of the video and passes them down, while
 * the help button keeps its own open state and chooses what a press shows.
 */
import { type ComponentType, useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { TroubleShootResults as results, SupportTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Button, Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { SupportWebForm } from "../form/SupportWebForm";
import { TicketForm } from "../form/TicketForm";
import { type Diagnosis, useDiagnosis } from "../troubleshoot/useDiagnosis";
import { useLegacySupport } from "../useLegacySupport";
import { CheckResults } from "./CheckResults";
import { ErrorReviewCard } from "./ErrorReviewCard";
import { errorCard } from "./errorCards";
import { NotCompletedAlert } from "./NotCompletedAlert";

/**
 * Whether the learner is offered help immediately, because a check of the device or the upload of the report has
 * failed.
 */
const needsHelp = (diagnosis: Diagnosis) =>
  [
    diagnosis.osVersionCheckResult,
    diagnosis.diskSpaceCheckResult,
    diagnosis.nativeLogsResult,
    diagnosis.uploadReportResult,
  ].includes(results.FAILED);

/**
 * While isOpen is set, exactly one of the three views matches: the alert if help isn't allowed
 * yet, otherwise the web form or the legacy form. The conditions are tested at each render, so an
 * open alert gives way to a form if isAllowed becomes true meanwhile.
 */
function RequestSupport({ diagnosis, isAllowed }: { diagnosis: Diagnosis; isAllowed: boolean }) {
  const { t } = useTranslation("troubleShoot");
  const isLegacy = useLegacySupport();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Stays undefined without ticket data. The legacy form then still gets the support type of the
  // player.
  const lessonDetails = diagnosis.ticketData?.lessonDetails;
  return (
    <>
      <Button text={t("requestSupport").toUpperCase()} onPress={() => setOpen(true)} />
      {isOpen && !isAllowed && <NotCompletedAlert close={close} />}
      {isOpen && isAllowed && !isLegacy && <SupportWebForm close={close} />}
      {isOpen && isAllowed && isLegacy && (
        <TicketForm
          close={close}
          srcDetails={{ supportType: SupportTypes.SUPPORT_TYPE_PLAYER, lessonDetails }}
        />
      )}
    </>
  );
}

/**
 * What the screen needs to know from the player's test video. The callbacks may come in either
 * order and more than once; useVideo derives a consistent state from them.
 */
export interface TestVideoProps {
  /** Called when the video has played long enough to show that playback works. */
  onPlayed: () => void;
  /**
   * May be followed by onPlayed if a later attempt works. The row then changes from failed to
   * successful.
   */
  onFailed: () => void;
}

interface SystemConfigurationCheckProps {
  /** The player's test video. It can't be imported here, because the player's module imports this module. */
  TestVideo: ComponentType<TestVideoProps>;
}

interface VideoSectionProps extends TestVideoProps, SystemConfigurationCheckProps {
  /** Scrolls to the video, which may be out of sight below a long list of results. */
  bringIntoView: () => void;
}

/**
 * The button only scrolls and doesn't start the video. bringIntoView is taken out of the props, so
 * that the test video receives just its two callbacks.
 */
function VideoSection({ TestVideo, bringIntoView, ...props }: VideoSectionProps) {
  const { t } = useTranslation("troubleShoot");
  return (
    <View style={styles.section}>
      <Button
        size="small"
        appearance="outline"
        text={t("openTestVideo").toUpperCase()}
        onPress={bringIntoView}
      />
      <Text category="s1" status="accent" style={styles.centred}>
        {t("pleasePlayFor60Sec")}
      </Text>
      <Text category="h6" role="heading">
        {t("testVideo")}
      </Text>
      <TestVideo {...props} />
    </View>
  );
}

/** State of the test video. After a failure the learner is offered help, even if the video plays later. */
function useVideo() {
  // A success is final for the result, because this is never set back to false and is tested
  // before isFailed.
  const [hasPlayed, setPlayed] = useState(false);
  const [isFailed, setFailed] = useState(false);
  // Kept apart from isFailed, which onPlayed clears. After a failure and a later success, isFailed
  // is false, this is still true, and the result is SUCCESS.
  const [hasEverFailed, setEverFailed] = useState(false);
  return {
    isFailed,
    isTried: hasPlayed || hasEverFailed,
    result: hasPlayed ? results.SUCCESS : isFailed ? results.FAILED : results.INPROGRESS,
    // Clearing the failure also removes the advice about the video, because errorCard gets
    // isFailed.
    onPlayed: () => {
      setPlayed(true);
      setFailed(false);
    },
    onFailed: () => {
      setFailed(true);
      setEverFailed(true);
    },
  };
}

/** Screen that checks why lessons don't play, and then offers help. */
export function SystemConfigurationCheck({ TestVideo }: SystemConfigurationCheckProps) {
  const { t } = useTranslation("troubleShoot");
  const diagnosis = useDiagnosis();
  const video = useVideo();
  // The video section can't move the page by itself, so the screen keeps the handle of the scroll
  // view and passes down a function that uses it.
  const scroll = useRef<ScrollView>(null);
  const borderColor = useKittenTheme()["border-basic-color-2"];
  // For a technical issue, supportErrorMessage decides between two views: without it the screen
  // says that the diagnosis is running until the upload succeeds, and with it the button for a new
  // attempt appears.
  const { isTechnicalIssue, supportErrorMessage, supportErrorCode, uploadReportResult } = diagnosis;
  // For an issue that isn't technical this stays false even after an upload. No test video is
  // shown then, and the help button depends on isHelpDue alone.
  const isUploaded = isTechnicalIssue && uploadReportResult === results.SUCCESS;
  // Both shows the help button and allows its use. After a failed upload the video isn't rendered,
  // so a learner who had to play it first could never reach a form.
  const isHelpDue = needsHelp(diagnosis);
  // The diagnosis takes precedence, so there is at most one card. A failed video is explained only
  // if the error code has no label or no advice.
  const card = errorCard(supportErrorCode, video.isFailed);
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("systemDiagnosis")} alignment="center" navigationAction={navigateBack} />
      <PageScroll ref={scroll} contentContainerStyle={styles.body}>
        <View style={[styles.box, { borderColor }]}>
          <Text appearance="hint">{t("support:diagnosisHeading")}</Text>
          <CheckResults diagnosis={diagnosis} videoResult={video.result} />
          {card && <ErrorReviewCard card={card} />}
        </View>
        {isTechnicalIssue && !supportErrorMessage && !isUploaded && (
          <Text role="status" status="primary" style={styles.centred}>
            {t("systemDiagnosisRunning")}
          </Text>
        )}
        {isTechnicalIssue && supportErrorMessage && (
          <Button
            status="secondary"
            text={t("retryDiagnosis").toUpperCase()}
            onPress={diagnosis.startAgain}
          />
        )}
        {isUploaded && (
          <VideoSection
            TestVideo={TestVideo}
            bringIntoView={() => scroll.current?.scrollToEnd()}
            onPlayed={video.onPlayed}
            onFailed={video.onFailed}
          />
        )}
        {(isUploaded || isHelpDue) && (
          <RequestSupport diagnosis={diagnosis} isAllowed={video.isTried || isHelpDue} />
        )}
      </PageScroll>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  box: { padding: 12, gap: 12, borderWidth: 1, borderRadius: 8 },
  section: { gap: 12 },
  centred: { textAlign: "center" },
});
