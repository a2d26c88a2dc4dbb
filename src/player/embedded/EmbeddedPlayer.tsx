import { memo, useMemo, useRef, useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions, View } from "react-native";
import { getRatioHeight } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { useRecentAccess } from "../course-player/useRecentAccess";
import { LiveChatRoom, useLiveRoom } from "../live-chat";
import { KvoSlider, type LessonPlayerHandle } from "../slides";
import { configurationsOf, slidesOf } from "./content";
import type { EmbeddedPlayerProps } from "./models";
import { useEmbeddedCallbacks } from "./useEmbeddedCallbacks";
import { useEmbeddedLesson } from "./useEmbeddedLesson";

interface Size {
  width: number;
  height: number;
}

const nothing = { current: null };
const fill = { flex: 1 } as const;
const Lesson = memo(KvoSlider);

/** The value of the last drawing, while another says the same. */
function useKept<Value extends object>(value: Value): Value {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what it says is compared, not which it is
  return useMemo(() => value, [JSON.stringify(value)]);
}

function UnderConstruction({ goBack }: { goBack?: () => void }) {
  const { t } = useTranslation("player");
  return (
    <Layout level="1" style={fill}>
      <ErrorComponent
        style={{ flexGrow: 1, justifyContent: "center" }}
        errorHead={t("lessonUnderConstruction")}
        errorBody={t("lessonUnderConstructionMessage")}
        buttonLabel={t("embeddedPlayerErrorCtaLabel")}
        refresh={goBack}
      />
    </Layout>
  );
}

/** What the player sits in: all the room there is, and beside a live class held upright the upper part of it. */
const sizeIn = ({ width, height }: Size, hasChat: boolean): Size => ({
  width,
  height: hasChat ? getRatioHeight(width) : height,
});

/**
 * Plays a lesson, the explanation of a test's question or scanned content on any page, in all the room that it is given.
 * It leaves the full screen before it leaves the page.
 */
export function EmbeddedPlayer(props: EmbeddedPlayerProps) {
  const player = useRef<LessonPlayerHandle>(null);
  const window = useWindowDimensions();
  const [room, setRoom] = useState<Size>({ width: 0, height: 0 });
  const { lesson, lessonData, lessonBookmarkData } = useEmbeddedLesson(props);
  const live = useLiveRoom({ lessonId: lessonData.currentLessonId, end: lesson?.liveLessonDetails?.endTime });
  const callbacks = useEmbeddedCallbacks(props, player, live.callbacks);
  // Other content is no lesson to go on with.
  useRecentAccess(lesson ? player : nothing);
  const hasChat = live.isOpen && window.width <= window.height;
  const content = useKept({
    slideData: slidesOf(props),
    playerConfigurations: configurationsOf(props.playerConfigurations),
    dimensions: sizeIn(room, hasChat),
    lessonData,
  });
  if (!content.slideData.length) return <UnderConstruction goBack={callbacks.goBack} />;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // Under another page there is no room, and the lesson goes on.
    if (width && height) setRoom({ width, height });
  };
  return (
    <Layout level="4" style={fill} onLayout={measure}>
      {room.width ? (
        <View style={content.dimensions}>
          <Lesson
            {...content}
            ref={player}
            callbacks={callbacks}
            liveServerData={live.liveServerData}
            lessonBookmarkData={lessonBookmarkData}
          />
        </View>
      ) : (
        <Loading size="medium" status="primary" />
      )}
      {hasChat && <LiveChatRoom room={live} />}
    </Layout>
  );
}
