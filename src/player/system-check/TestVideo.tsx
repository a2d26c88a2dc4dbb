/*
 * Shows one fixed video in the embedded player and passes the outcome to the parent: `onPlayed`
 * receives the player's success notice and `onFailed` its error notice. The slides and the
 * configuration are built once, outside the component, so each render passes the same objects.
 */
import { StyleSheet, View } from "react-native";
import { urls } from "@/core/constants";
import { testVideo720pDetails } from "@/core/enums";
import { navigateBack } from "@/navigation";
import type { TestVideoProps } from "@/support";
import { EmbeddedPlayer, getPlayerSlideData } from "../embedded";

const { slideDetails, lessonId, courseId } = testVideo720pDetails;
const slides = getPlayerSlideData(slideDetails);
/**
 * With `isEmbeddedPlayer`, the handlers in `useLessonEnds` neither offer another lesson nor mark
 * this one as completed, although a course id is given.
 */
const playerConfigurations = {
  isEmbeddedPlayer: true,
  hideFullscreen: true,
  hideSettingsIcon: false,
  isAutoPlayEnabled: false,
  showCloseIcon: true,
};
/**
 * Replaces the player's callbacks that open the troubleshooting pages, because the learner is already on one of them.
 */
const stay = () => undefined;

/** Video that tests the playback. Its watch time isn't reported. */
export function TestVideo({ onPlayed, onFailed }: TestVideoProps) {
  return (
    <View style={styles.frame}>
      <EmbeddedPlayer
        isFreeProduct
        title=""
        LessonSlideData={slides}
        contentSignedUrl={`${urls.CDNV6_BASE_URL}/v6/schools/`}
        isTrialLesson={false}
        lessonThumbnailSrc=""
        sourceLessonId={lessonId}
        sourceCourseId={courseId}
        playerConfigurations={playerConfigurations}
        shouldSendTAVOWatchTimeAnalytics={false}
        navigateBack={navigateBack}
        navigateToTroubleShoot={stay}
        navigateToSystemConfigurationCheck={stay}
        parentCallbacks={{ notifyOnPlayerPlaySuccess: onPlayed, notifyOnPlayerError: onFailed }}
      />
    </View>
  );
}

/**
 * The height follows from the width: 320 wide gives 180 high. Content beyond the frame is cut off.
 */
const styles = StyleSheet.create({ frame: { width: "100%", aspectRatio: 16 / 9, overflow: "hidden" } });
