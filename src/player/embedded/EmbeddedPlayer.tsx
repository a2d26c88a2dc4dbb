import { memo, useMemo, useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { useTranslation } from "@/i18n";
import type { Size } from "@/platform/device";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { useRecentAccess } from "../course-player/useRecentAccess";
import { LiveChatRoom, useLiveRoom } from "../live-chat";
import { Stage } from "../Stage";
import { KvoSlider, type LessonPlayerHandle } from "../slides";
import { configurationsOf, slidesOf } from "./content";
import type { EmbeddedPlayerProps } from "./models";
import { useEmbeddedCallbacks } from "./useEmbeddedCallbacks";
import { useEmbeddedLesson } from "./useEmbeddedLesson";

const nothing = { current: null };
const fill = { flex: 1 } as const;
const Lesson = memo(KvoSlider);

/** Returns the previous object as long as the content is the same, so that memoized components don't re-render. */
function useKept<Value extends object>(value: Value): Value {
  // biome-ignore lint/correctness/useExhaustiveDependencies: compares the content instead of the identity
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

/**
 * Plays a lesson, the explanation of a test question or the content of a QR code on any page. The player fills the
 * available space. In full screen, the back button first leaves the full screen.
 */
export function EmbeddedPlayer(props: EmbeddedPlayerProps) {
  const player = useRef<LessonPlayerHandle>(null);
  const [room, setRoom] = useState<Size>({ width: 0, height: 0 });
  const { lesson, lessonData, lessonBookmarkData } = useEmbeddedLesson(props);
  const live = useLiveRoom({ lessonId: lessonData.currentLessonId, end: lesson?.liveLessonDetails?.endTime });
  const callbacks = useEmbeddedCallbacks(props, player, live.callbacks);
  // Explanations of test questions and the content of QR codes don't count as recently opened products.
  useRecentAccess(lesson ? player : nothing);
  const content = useKept({
    slideData: slidesOf(props),
    playerConfigurations: configurationsOf(props.playerConfigurations),
    lessonData,
  });
  if (!content.slideData.length) return <UnderConstruction goBack={callbacks.goBack} />;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // When another page covers this page, the measured size is 0. It is ignored, so that the player stays mounted.
    if (width && height) setRoom({ width, height });
  };
  return (
    <Layout level="4" style={fill} onLayout={measure}>
      {room.width ? (
        <Stage
          room={room}
          film={(dimensions) => (
            <Lesson
              {...content}
              ref={player}
              callbacks={callbacks}
              dimensions={dimensions}
              liveServerData={live.liveServerData}
              lessonBookmarkData={lessonBookmarkData}
            />
          )}
        >
          {live.isOpen && <LiveChatRoom room={live} />}
        </Stage>
      ) : (
        <Loading size="medium" status="primary" />
      )}
    </Layout>
  );
}
