import { useCallback, useEffect, useMemo, useRef } from "react";
import { View } from "react-native";
import { useAppStore, useStore } from "@/core/store";
import { forgetStreaksOfOtherDays } from "@/courses";
import { type Size, useWindowSize } from "@/platform/device";
import { usePaymentCallbacks } from "@/product";
import { Layout } from "@/ui-mobile/layout";
import { LiveChatRoom, useLiveRoom } from "../live-chat";
import { Stage } from "../Stage";
import type { LessonPlayerHandle } from "../slides";
import { BuyBar } from "./BuyBar";
import { useCourseStandIn } from "./CourseStandIn";
import { Player } from "./Player";
import { PlayerTabs } from "./tabs/PlayerTabs";
import { atStart } from "./useBookmarking";
import { useInstalmentReminder } from "./useInstalmentReminder";
import { useLessonNavigation } from "./useLessonNavigation";
import { usePinnedLesson } from "./usePinnedLesson";
import { usePlayerCallbacks } from "./usePlayerCallbacks";
import { useRecentAccess } from "./useRecentAccess";
import { useWayOutOfCourse } from "./useWayOutOfCourse";

/** Screen for studying a course, with the lesson player and its tabs. */
export function CoursePlayer() {
  const app = useAppStore();
  const window = useWindowSize();
  const player = useRef<LessonPlayerHandle>(null);
  const navigation = useLessonNavigation();
  const { checkSinginAndEnrolUserToCourse: enrol } = usePaymentCallbacks();
  const instalmentDueExpired = useInstalmentReminder();
  const StandIn = useCourseStandIn();
  const goBack = useWayOutOfCourse(useRecentAccess(player));
  useEffect(() => void forgetStreaksOfOtherDays(), []);
  usePinnedLesson();
  // Reads the ref when called, so the function keeps its identity and still reaches the current
  // player. Without a mounted player, it returns `atStart`.
  const getCurrentPosition = useCallback(() => player.current?.getCurrentPosition() ?? atStart, []);
  const hostCallbacks = usePlayerCallbacks(navigation, goBack, player);
  const { currentLessonId: lessonId, currentLessonDetails: lesson } = useStore(
    "selectCurrentLessonId",
    "selectCurrentLessonDetails",
  );
  const live = useLiveRoom({ lessonId, end: lesson?.liveLessonDetails?.endTime });
  // Live callbacks come last, so they replace host callbacks of the same name.
  const callbacks = useMemo(() => ({ ...hostCallbacks, ...live.callbacks }), [hostCallbacks, live.callbacks]);
  if (StandIn)
    return (
      <Layout level="4" style={{ flex: 1 }}>
        <StandIn />
      </Layout>
    );
  const drawLesson = (dimensions: Size) => (
    <Player
      ref={player}
      callbacks={callbacks}
      liveServerData={live.liveServerData}
      dimensions={dimensions}
      goBack={goBack}
      instalmentDueExpired={instalmentDueExpired}
      onEnroll={() => enrol()}
      clearCache={() => void app.doClearCache()}
    />
  );
  // An open live room hides the tabs instead of unmounting them, so they keep their state until it
  // closes. The purchase bar is unmounted.
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <Stage room={window} film={drawLesson}>
        {!live.isOpen && <BuyBar instalmentDueExpired={instalmentDueExpired} />}
        <View style={live.isOpen ? { display: "none" } : { flex: 1 }}>
          <PlayerTabs openLesson={navigation.openLesson} getCurrentPosition={getCurrentPosition} />
        </View>
        {live.isOpen && <LiveChatRoom room={live} />}
      </Stage>
    </Layout>
  );
}
