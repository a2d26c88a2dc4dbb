import { useMemo, useRef } from "react";
import { Pressable, ScrollView, useWindowDimensions, View } from "react-native";
import { getRatioHeight, notifications } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { navigateBack, navigationGate, useBackKey } from "@/navigation";
import { feedbackOf, Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { CompletedLessonIndicator } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { isWide } from "../controls";
import type { PlayerCallbacks } from "../core";
import type { LessonPlayerHandle } from "../slides";
import { leaveFullScreen, Player } from "./Player";
import { useLessonNavigation } from "./useLessonNavigation";

const row = {
  flexDirection: "row",
  alignItems: "center",
  gap: 12,
  minHeight: 56,
  paddingHorizontal: 16,
} as const;

/** The sections of the course and their lessons. */
function Syllabus({ openLesson }: Pick<ReturnType<typeof useLessonNavigation>, "openLesson">) {
  const colors = useKittenTheme();
  const store = useStore(
    "selectCurrentCourseSections",
    "selectCurrentCourseLessons",
    "selectCurrentLessonId",
    "selectCurrentCourseCompletionStats",
  );
  const { currentCourseSections: sections, currentCourseLessons: lessons } = store;
  return (
    <ScrollView style={{ flex: 1 }}>
      {sections.sectionIds.map((sectionId) => (
        <View key={sectionId}>
          <Text category="s1" role="heading" style={{ padding: 16 }}>
            {sections.sectionDetails[sectionId].sectionTitle}
          </Text>
          {sections.sectionDetails[sectionId].lessonIds.map((lessonId) => {
            const lesson = lessons?.lessonDetails[lessonId];
            const isCurrent = lessonId === store.currentLessonId;
            return (
              lesson && (
                <Pressable
                  key={lessonId}
                  role="button"
                  onPress={() => openLesson({ sectionId, lessonId })}
                  style={(state) => [
                    row,
                    feedbackOf(state),
                    isCurrent && { backgroundColor: colors["background-basic-color-3"] },
                  ]}
                >
                  <CompletedLessonIndicator
                    currentCourseCompletionStats={store.currentCourseCompletionStats}
                    lessonId={lessonId}
                    type={lesson.lessonType}
                    isCurrentLesson={isCurrent}
                  />
                  <Text numberOfLines={2} style={{ flex: 1 }}>
                    {lesson.lessonTitle}
                  </Text>
                </Pressable>
              )
            );
          })}
        </View>
      ))}
    </ScrollView>
  );
}

/** Sends what the player tells to whom it concerns. */
function useCallbacks(
  navigation: ReturnType<typeof useLessonNavigation>,
  goBack: () => void,
): PlayerCallbacks {
  const app = useAppStore();
  const latest = useRef(navigation);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store and what reads it stay the same
  return useMemo(
    () => ({
      goBack,
      onGoToNextLesson: (lessonId) => latest.current.onGoToNextLesson(lessonId),
      onGoToPrevLesson: (lessonId) => latest.current.onGoToPrevLesson(lessonId),
      markAsComplete: (isComplete, lessonId, courseId) =>
        void (isComplete
          ? app.doMarkLessonAsComplete(lessonId, courseId, false)
          : app.doMarkLessonAsIncomplete(lessonId, courseId)),
      sendTAVOWatchTimeAnalytics: (report) => app.doStoreWatchTimeAnalyticsEvents(report),
      onCourseTimeAnalytics: (report) => {
        const left = app.selectCurrentCoursePlayTimeRestrictionDetails()?.remainingAllocatedTime;
        app.doReportCourseAnalytics({ ...report, hasCourseTimeRestriction: Boolean(left) });
      },
      notifyOnPlayerPlayStarted: (notice) => app.doNotifyOnPlayerPlayInitiated(notice),
      notifyOnPlayerError: (notice) => app.doNotifyOnPlayerError(notice),
      setLiveLessonAttendance: (lessonId, participantId) =>
        void app.doSetLiveLessonAttendance(lessonId, Number(participantId)),
    }),
    [app],
  );
}

/** Where a learner studies a course: the lesson above, all its lessons below. */
function CoursePlayerPage() {
  const app = useAppStore();
  const window = useWindowDimensions();
  const player = useRef<LessonPlayerHandle>(null);
  const { currentCourseDetails } = useStore("selectCurrentCourseDetails");
  const navigation = useLessonNavigation();
  const goBack = () => {
    if (isWide()) leaveFullScreen();
    else navigateBack();
  };
  useBackKey(() => {
    goBack();
    return true;
  });
  const callbacks = useCallbacks(navigation, goBack);
  const isAlone = window.width > window.height;
  const height = isAlone ? window.height : getRatioHeight(window.width);
  return (
    <Layout level="4" style={{ flex: 1 }}>
      {currentCourseDetails ? (
        <>
          <View style={{ height }}>
            <Player
              ref={player}
              callbacks={callbacks}
              dimensions={{ width: window.width, height }}
              goBack={goBack}
              clearCache={() => app.dispatch({ type: notifications.CLEAR_CACHE })}
            />
          </View>
          {!isAlone && <Syllabus openLesson={navigation.openLesson} />}
        </>
      ) : (
        <Loading />
      )}
    </Layout>
  );
}

export default navigationGate(CoursePlayerPage);
