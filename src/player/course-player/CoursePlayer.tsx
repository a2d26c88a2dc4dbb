import { useCallback, useEffect, useMemo, useRef } from "react";
import { useWindowDimensions, View } from "react-native";
import { getRatioHeight } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { forgetStreaksOfOtherDays } from "@/courses";
import { usePaymentCallbacks } from "@/product";
import { Layout } from "@/ui-mobile/controls";
import { LiveChatRoom, useLiveRoom } from "../live-chat";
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

/** Where a learner studies a course: the lesson above, and below it all that goes with it. */
export function CoursePlayer() {
  const app = useAppStore();
  const window = useWindowDimensions();
  const player = useRef<LessonPlayerHandle>(null);
  const navigation = useLessonNavigation();
  const { checkSinginAndEnrolUserToCourse: enrol } = usePaymentCallbacks();
  const instalmentDueExpired = useInstalmentReminder();
  const StandIn = useCourseStandIn();
  const goBack = useWayOutOfCourse(useRecentAccess(player));
  useEffect(() => void forgetStreaksOfOtherDays(), []);
  usePinnedLesson();
  const getCurrentPosition = useCallback(() => player.current?.getCurrentPosition() ?? atStart, []);
  const hostCallbacks = usePlayerCallbacks(navigation, goBack, player);
  const { currentLessonId: lessonId, currentLessonDetails: lesson } = useStore(
    "selectCurrentLessonId",
    "selectCurrentLessonDetails",
  );
  const live = useLiveRoom({ lessonId, end: lesson?.liveLessonDetails?.endTime });
  const callbacks = useMemo(() => ({ ...hostCallbacks, ...live.callbacks }), [hostCallbacks, live.callbacks]);
  if (StandIn)
    return (
      <Layout level="4" style={{ flex: 1 }}>
        <StandIn />
      </Layout>
    );
  const isAlone = window.width > window.height;
  const height = isAlone ? window.height : getRatioHeight(window.width);
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <View style={{ height }}>
        <Player
          ref={player}
          callbacks={callbacks}
          liveServerData={live.liveServerData}
          dimensions={{ width: window.width, height }}
          goBack={goBack}
          instalmentDueExpired={instalmentDueExpired}
          onEnroll={() => enrol()}
          clearCache={() => void app.doClearCache()}
        />
      </View>
      {!isAlone && !live.isOpen && <BuyBar instalmentDueExpired={instalmentDueExpired} />}
      {/* Out of sight, the tabs stay as they are, with what somebody has begun to write there. */}
      <View style={isAlone || live.isOpen ? { display: "none" } : { flex: 1 }}>
        <PlayerTabs openLesson={navigation.openLesson} getCurrentPosition={getCurrentPosition} />
      </View>
      {!isAlone && live.isOpen && <LiveChatRoom room={live} />}
    </Layout>
  );
}
