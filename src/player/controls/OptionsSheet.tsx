import { ScrollView, View } from "react-native";
import { type IconName, iconConstants } from "@/assets";
import { KvoLogger } from "@/core/log";
import { getVideoQualitySelectorText } from "@/core/utils";
import { I18n } from "@/i18n";
import { TouchableListItem } from "@/ui-mobile/bars";
import { Container } from "@/ui-mobile/cards";
import { Icon } from "@/ui-mobile/icons";
import { TextTicker } from "@/ui-mobile/lists";
import { Modal } from "@/ui-mobile/overlay";
import { Sheet } from "@/ui-mobile/sheets";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import {
  markLesson,
  overlayScreen,
  playerRate,
  playerResolution,
  type ResizeMode,
  resizeMode,
  seekSlide,
  stayFullScreen,
  useCurrentSlide,
  usePlayerState,
  usePlayerStore,
  type VideoTrack,
} from "../core";
import { checkMoreOptions } from "./moreOptions";
import type { ControlsProps } from "./props";
import { useBookmarks } from "./useBookmarks";

interface RowProps {
  label: string;
  /** Current value of the option. */
  suffix?: string;
  icon?: IconName;
  /** Start time of a chapter. */
  note?: string;
  onPress: () => void;
}

const row = { flexDirection: "row", alignItems: "center", minHeight: moderateScale(40) } as const;

/** Scrolling label, because a chapter's name may be longer than the line. */
const MovingLabel = ({ label }: { label: string }) => (
  <View style={{ flex: 1 }}>
    <TextTicker duration={8000} marqueeDelay={800}>
      <Text category="p1" numberOfLines={1}>
        {label}
      </Text>
    </TextTicker>
  </View>
);

const Row = ({ label, suffix, icon, note, onPress }: RowProps) => (
  <TouchableListItem role="menuitem" onPress={onPress}>
    <View style={row}>
      {icon ? (
        <View style={{ width: moderateScale(60), alignItems: "center" }}>
          <Icon name={icon} style={{ height: 20 }} />
        </View>
      ) : (
        <View style={{ width: moderateScale(25) }} />
      )}
      {note ? (
        <MovingLabel label={label} />
      ) : (
        <Text category="p1" numberOfLines={1} style={{ flexShrink: 1 }}>
          {label}
        </Text>
      )}
      {suffix && <Text category="label">{`    -  ${suffix}`}</Text>}
      {note && (
        <Text category="label" appearance="hint" style={{ marginHorizontal: moderateScale(16) }}>
          {note}
        </Text>
      )}
    </View>
  </TouchableListItem>
);

function MainList(props: ControlsProps) {
  const { params, callbacks } = props;
  const { dispatch } = usePlayerStore();
  const bookmarks = useBookmarks(props);
  const view = useCurrentSlide((slide, slider) => ({
    kind: slide.myType,
    rate: slide.rate,
    quality: slide.curResolution === 0 ? "Auto" : slide.curResolutionText,
    isLessonCompleted: slider.is_lesson_completed,
    isWide: slider.current_orientation === "LANDSCAPE",
    flags: slider.playerConfigurations,
  }));
  const options = checkMoreOptions({
    slideType: view.kind,
    isLessonCompleted: view.isLessonCompleted,
    params,
  });
  const close = () => dispatch(overlayScreen("none"));
  const thenClose = (act: () => void) => () => {
    act();
    close();
  };
  const mark = (isComplete: boolean) => () => void markLesson({ dispatch }, callbacks, params, isComplete);
  const { settings, arrowLeft, arrowRight, checkCircle, close: cross, video } = iconConstants;
  const rows: (RowProps | false)[] = [
    options.showQualitySelector && {
      icon: settings,
      label: I18n.t("Quality"),
      suffix: view.quality,
      onPress: () => dispatch(overlayScreen("qualityselector")),
    },
    options.showPlaySpeed && {
      icon: settings,
      label: I18n.t("Playback_Speed"),
      suffix: view.rate === 1 ? "Normal" : `${view.rate}x`,
      onPress: () => dispatch(overlayScreen("playspeed")),
    },
    options.showGoToPreviousLesson && {
      icon: arrowLeft,
      label: I18n.t("Go_To_Prev_Lesson"),
      onPress: thenClose(() => callbacks.onGoToPrevLesson?.(params.lessonId)),
    },
    options.showGoToNextLesson && {
      icon: arrowRight,
      label: I18n.t("Go_To_Next_Lesson"),
      onPress: thenClose(() => callbacks.onGoToNextLesson?.(params.lessonId)),
    },
    options.showMarkAsCompleted &&
      !view.flags.hideMarkAsComplete && {
        icon: checkCircle,
        label: I18n.t("Mark_As_Complete"),
        onPress: thenClose(mark(true)),
      },
    options.showMarkAsInComplete &&
      !view.flags.hideMarkAsInComplete && {
        icon: cross,
        label: I18n.t("Mark_As_Incomplete"),
        onPress: thenClose(mark(false)),
      },
    view.flags.isPodcastPlayer && {
      icon: bookmarks.isBookmarked ? iconConstants.bookmarkFilled : iconConstants.bookmark,
      label: I18n.t("bookmark"),
      onPress: thenClose(bookmarks.onPress),
    },
    view.isWide &&
      options.showChapters && {
        icon: video,
        label: I18n.t("viewChapters"),
        onPress: () => dispatch(overlayScreen("view-chapters")),
      },
  ];
  return rows.map((entry) => entry && <Row key={entry.label} {...entry} />);
}

const speeds = [0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75, 2];

function PlaySpeed({ close }: { close: () => void }) {
  KvoLogger.info("lplayer: PlaySpeed", "render()", "Rendering - PlaySpeed component render");
  const { dispatch } = usePlayerStore();
  const slideId = usePlayerState(({ sliderState }) => sliderState.current_slide);
  return speeds.map((rate) => (
    <Row
      key={rate}
      label={rate === 1 ? "Normal" : `${rate}x`}
      onPress={() => {
        close();
        dispatch(playerRate(slideId, rate));
      }}
    />
  ));
}

/**
 * Labels for the available video qualities, best first. For up to four qualities, the labels are words. For more than
 * four, the labels are heights, such as "720p".
 */
function qualitiesOf(tracks: readonly VideoTrack[] = []) {
  const heights = tracks.map(({ height }) => height).sort((a, b) => b - a);
  const label = (height: number, place: number) =>
    heights.length > 4 ? `${height}p` : I18n.t(`videoQuality.${getVideoQualitySelectorText(place)}`);
  return [
    { label: "Auto", height: 0 },
    ...heights.map((height, place) => ({ label: label(height, place), height })),
  ];
}

function QualitySelector({ close }: { close: () => void }) {
  KvoLogger.info("lplayer: QualitySelector", "render()", "Rendering - QualitySelector component ");
  const { dispatch } = usePlayerStore();
  const { slideId, tracks } = useCurrentSlide((slide) => ({
    slideId: slide.mySlideId,
    tracks: slide.videoTracks,
  }));
  console.log(`renderTracks: Tracks = ${JSON.stringify(tracks)}`);
  return qualitiesOf(tracks).map(({ label, height }, place) => (
    <Row
      // biome-ignore lint/suspicious/noArrayIndexKey: two tracks may have the same height
      key={place}
      label={label}
      onPress={() => {
        close();
        dispatch(playerResolution(slideId, height, label));
      }}
    />
  ));
}

function ChaptersList({ close }: { close: () => void }) {
  const store = usePlayerStore();
  const { slideId, chapters } = useCurrentSlide((slide, slider) => ({
    slideId: slide.mySlideId,
    chapters: slider.lessonChapters ?? [],
  }));
  return (
    <ScrollView style={{ maxHeight: 250 }} showsVerticalScrollIndicator={false}>
      {chapters.map(({ name, startTime, timeFrame }) => (
        <Row
          key={`${timeFrame} ${name}`}
          label={name}
          note={startTime}
          onPress={() => {
            close();
            if (timeFrame >= 0) seekSlide(store, slideId, timeFrame);
          }}
        />
      ))}
    </ScrollView>
  );
}

const modes: [string, ResizeMode][] = [
  ["Fit Window", "contain"],
  ["Zoom", "cover"],
  ["Stretch", "stretch"],
];

function ResizeModes({ close }: { close: () => void }) {
  KvoLogger.info(
    "lplayer: ResizeMode",
    "renderModalView()",
    "Rendering - ResizeMode component renderModalView",
  );
  const { dispatch } = usePlayerStore();
  return modes.map(([label, mode]) => (
    <Row
      key={mode}
      label={label}
      onPress={() => {
        close();
        dispatch(resizeMode(mode));
      }}
    />
  ));
}

/** Bottom sheet with the options for the current slide and its lesson. */
export function MoreOptions(props: ControlsProps) {
  const { dispatch } = usePlayerStore();
  const screen = usePlayerState(({ sliderState }) => sliderState.overlay_screen);
  const isVisible = screen !== "none";
  KvoLogger.info("lplayer: MoreOptions", "render()", `Rendering - MoreOptions component ${isVisible}`);
  const close = () => dispatch(overlayScreen("none"));
  const leave = () => {
    close();
    stayFullScreen();
  };
  const pages = {
    none: null,
    settings: <MainList {...props} />,
    playspeed: <PlaySpeed close={close} />,
    qualityselector: <QualitySelector close={close} />,
    "view-chapters": <ChaptersList close={close} />,
    resizemode: <ResizeModes close={close} />,
  };
  const titles: Partial<Record<typeof screen, string>> = {
    playspeed: I18n.t("Playback_Speed"),
    qualityselector: I18n.t("Quality"),
    "view-chapters": I18n.t("viewChapters"),
    resizemode: I18n.t("Resize_Mode"),
  };
  return (
    <Modal visible={isVisible} onClose={leave} onBackdropPress={leave} style={{ justifyContent: "flex-end" }}>
      <Sheet aria-label={titles[screen]}>
        <Container>
          <View role="menu">{pages[screen]}</View>
        </Container>
      </Sheet>
    </Modal>
  );
}
