import { View } from "react-native";
import { liveStatus } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { PlayerHeader } from "@/ui-mobile/player";
import {
  isMediaImage,
  isMediaLive,
  isMediaSlideQuiz,
  isMediaTavoLive,
  isOnAir,
  liveStateChanged,
  orientationChanged,
  overlayScreen,
  playerClearError,
  playerStateChanged,
  useCurrentSlide,
  usePlayerStore,
  useSlideNotice,
} from "../core";
import { checkMoreOptions } from "./moreOptions";
import { PlayTimeLeft } from "./playTime";
import type { ControlsProps } from "./props";

/** Actions of the left button: going back, or closing a live class or stream. */
function useLeftButton({ callbacks }: ControlsProps) {
  const store = usePlayerStore();
  const goBack = () => {
    if (store.getState().sliderState.current_orientation === "LANDSCAPE")
      store.dispatch(orientationChanged("PORTRAIT"));
    callbacks.goBack?.();
  };
  const closeLivePlayer = () => {
    const { sliderState, playerState } = store.getState();
    const { mySlideId, myType, isError } = playerState[sliderState.current_slide];
    callbacks.toogleLivePlayerMode?.(false);
    callbacks.updateLiveStatus?.({ liveStatus: liveStatus.IDLE });
    if (isError) store.dispatch(playerClearError(mySlideId));
    if (isMediaLive(myType)) goBack();
    store.dispatch(playerStateChanged(mySlideId, "idle"));
    store.dispatch(liveStateChanged(mySlideId, { liveStatus: liveStatus.IDLE }));
  };
  return { goBack, closeLivePlayer };
}

export function Header(props: ControlsProps) {
  const { params } = props;
  const { dispatch } = usePlayerStore();
  const { goBack, closeLivePlayer } = useLeftButton(props);
  const { data, ...view } = useCurrentSlide((slide, slider, { slideInfo }) => {
    const { playerConfigurations, is_lesson_completed } = slider;
    const { hideSettingsIcon, isPodcastPlayer, isEmbeddedPlayer, showCloseIcon } = playerConfigurations;
    const isLive = isMediaTavoLive(slide.myType) || isMediaLive(slide.myType);
    const asked = {
      slideType: slide.myType,
      state: slide.state,
      isLessonCompleted: is_lesson_completed,
      params,
    };
    const hasOptions = !checkMoreOptions(asked, isEmbeddedPlayer).noOptions;
    const isOverMedia = isLive
      ? isOnAir(slide.liveStatus)
      : !slide.isError && !isMediaSlideQuiz(slide.myType);
    return {
      data: slideInfo[slide.mySlideId],
      isClosing: isLive && (slide.state !== "idle" || slide.isError),
      showCloseIcon,
      showSettingsIcon: isPodcastPlayer || (!hideSettingsIcon && hasOptions),
      transparent: isOverMedia && !isPodcastPlayer,
      isPicture: isMediaImage(slide.myType),
    };
  });
  const notice = useSlideNotice(data, params);
  const isOverMedia = view.transparent && !notice;
  KvoLogger.info("lplayer: Header", "render()", "Rendering - header component");
  return (
    <View>
      <PlayerHeader
        title={params.lessonTitle}
        leftIconName={view.isClosing || view.showCloseIcon ? "close" : "back"}
        onLeftCtaPress={view.isClosing ? closeLivePlayer : goBack}
        showSettingsIcon={view.showSettingsIcon}
        settingsCallback={() => dispatch(overlayScreen("settings"))}
        transparent={isOverMedia}
        showSemiTranslucent={isOverMedia && view.isPicture}
      />
      <PlayTimeLeft isOverMedia={isOverMedia} />
    </View>
  );
}
