/*
 * Renders the texts around a lesson: the header, the time left, the playback position, the slide
 * number and the tab label. The components hold no state and receive durations as finished texts,
 * so formatting is up to the caller. Several of them have two looks, one for plain themed screens
 * and one for use over a video or picture, and a prop picks between them. Presses go straight back
 * to the parent through callbacks.
 */
import { Pressable, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { Colors } from "@/ui-mobile/legacy";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { textOn, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

export interface PlayerHeaderProps {
  title: string;
  leftIconName: "back" | "close";
  onLeftCtaPress: () => unknown;
  /** Whether the header is transparent, for use on top of dark videos and pictures. */
  transparent?: boolean;
  /** Whether the header has a translucent background, for use on top of pictures that may be light. */
  showSemiTranslucent?: boolean;
  showSettingsIcon?: boolean;
  settingsCallback?: () => unknown;
}

/**
 * Maps the two flags for use over media to the settings of `TopNavBar`. Either flag turns the
 * title and icons to the look for media. If both are set, the translucent background wins and the
 * bar isn't marked as transparent.
 */
export function PlayerHeader(props: PlayerHeaderProps) {
  const { title, leftIconName, onLeftCtaPress, transparent, showSemiTranslucent } = props;
  const colors = useKittenTheme();
  const { t } = useTranslation("player");
  const isOverMedia = Boolean(transparent || showSemiTranslucent);
  const settings = {
    title: t("settings"),
    iconName: iconConstants.ellipsis,
    fillColor: isOverMedia ? "#fff" : colors["text-basic-color-2"],
    // The callback is optional. Without it the settings icon can still be shown, but pressing it
    // does nothing.
    action: () => props.settingsCallback?.(),
  };
  // Used just when `showSemiTranslucent` is off, since the translucent colour takes precedence
  // below.
  const ground = transparent ? "transparent" : colors["background-basic-color-4"];
  return (
    <TopNavBar
      title={title}
      alignment="start"
      titleTextTransform="none"
      navigationIcon={leftIconName}
      navigationAction={onLeftCtaPress}
      accessoryRightList={props.showSettingsIcon ? [settings] : []}
      appearance={isOverMedia ? "control" : "default"}
      color={showSemiTranslucent ? colors["color-basic-transparent-300"] : ground}
      transparent={transparent && !showSemiTranslucent}
      bottomShadow={false}
    />
  );
}

export interface PlayTimeLeftProps {
  /**
   * Changes the colour of the time itself. The label and the timer icon look the same with or
   * without a warning.
   */
  isWarning: boolean;
  remainingAllocatedTime: string;
  /** Whether the text is on top of a video. It then has a dark background. */
  isOverMedia?: boolean;
}

export function PlayTimeLeft({ isWarning, remainingAllocatedTime, isOverMedia }: PlayTimeLeftProps) {
  const { sx, theme } = useTheme();
  const colors = useKittenTheme();
  const { t } = useTranslation("player");
  const tintColor = isOverMedia ? "#fff" : colors["color-basic-500"];
  // Away from a video, this and the next two values are falsy. React Native skips falsy entries in
  // style arrays, so the colours from `status` and `appearance` then apply.
  const words = isOverMedia && { color: tintColor };
  // The warning colour is picked against black because the panel behind the text is translucent
  // black. White would be readable too, but then the warning would look like the other words.
  const warning = isOverMedia && { color: textOn(colors, "text-warning-color", ["#000000"]) };
  const ground = isOverMedia && { backgroundColor: "rgba(0,0,0,0.6)", borderRadius: 4 };
  return (
    <View style={[{ flexDirection: "row", alignItems: "center", alignSelf: "flex-start" }, ground]}>
      <Icon
        name={iconConstants.timer}
        style={[sx({ marginLeft: 1 }), { height: theme.sizes.iconSize, tintColor }]}
      />
      <Text category="c1" status="basic" appearance="hint" style={[sx({ paddingLeft: 1 }), words]}>
        {t("playTimeLeft")}
      </Text>
      <Text
        category="c1"
        appearance="hint"
        status={isWarning ? "accent" : "basic"}
        style={[sx({ marginHorizontal: 1 }), isWarning ? warning : words]}
      >
        {remainingAllocatedTime}
      </Text>
    </View>
  );
}

export interface PlayerVideoProgressTextProps {
  isLiveStreaming: boolean;
  completedDuration: string;
  /** The total duration as a text. Empty until the duration is known. */
  totalDuration: string;
  /**
   * Matters just for live streams, where it replaces the "Live" mark with a notice.
   */
  isStreamingInterupted: boolean;
  /** The total duration in seconds. `currentTime` is in seconds, too. */
  duration: number;
  currentTime: number;
  switchToLive: () => unknown;
  isPodcastPlayer?: boolean;
}

/**
 * The live mark of a stream. It is a plain label at the live position and a button when playback
 * lags behind.
 */
function LiveMark({ duration, currentTime, switchToLive }: PlayerVideoProgressTextProps) {
  const { sx } = useTheme();
  const { t } = useTranslation("player");
  const size = moderateScale(8);
  const dot = { width: size, height: size, borderRadius: 50, backgroundColor: Colors.liveColor };
  const mark = (
    <View style={{ flexDirection: "row", alignItems: "center" }}>
      <View style={[dot, sx({ marginRight: 1 })]} />
      <Text category="label" style={{ color: Colors.liveColor }}>
        {t("live")}
      </Text>
    </View>
  );
  // Less than a second behind counts as live. With a duration of 120, a current time of 119.4
  // leaves 0.6 and gives the plain mark, while 110 leaves 10 and gives the button that calls
  // `switchToLive`.
  if (duration - currentTime < 1) return mark;
  return (
    <Pressable role="button" onPress={() => switchToLive()}>
      {mark}
    </Pressable>
  );
}

/**
 * Shows the current position in a slide's video or audio. For a live stream, it also shows the mark "Live", which can
 * be pressed to return to the live position.
 */
export function PlayerVideoProgressText(props: PlayerVideoProgressTextProps) {
  // Ordinary media show "1:05 / 3:20". A podcast drops the slash and pushes the two times to
  // opposite ends of the row. While the total is still empty, the slash is left out so that it
  // doesn't stand alone. A live stream shows the completed time without a total.
  const { isLiveStreaming, completedDuration, totalDuration, isPodcastPlayer } = props;
  // Podcast texts use the normal text status, others the one for text on top of media.
  const onMedia = isPodcastPlayer ? "basic" : "control";
  const { sx } = useTheme();
  const { t } = useTranslation("player");
  const row = { flexDirection: "row", alignItems: "baseline" } as const;
  // `flex: 1` makes the times take the full width of the row. Without it, `space-between` would
  // have no room to spread them.
  const spread = { flex: 1, justifyContent: "space-between" } as const;
  return (
    <View style={[row, !isPodcastPlayer && sx({ marginHorizontal: 2 })]}>
      <View style={[row, isPodcastPlayer && spread]}>
        <Text category="label" status={onMedia}>
          {completedDuration}
        </Text>
        {!isLiveStreaming && !isPodcastPlayer && totalDuration !== "" && (
          <Text category="label" status={onMedia}>
            {" / "}
          </Text>
        )}
        {!isLiveStreaming && (
          <Text category="label" status={onMedia}>
            {totalDuration}
          </Text>
        )}
      </View>
      {isLiveStreaming && (
        <View style={sx({ paddingLeft: 2 })}>
          {props.isStreamingInterupted ? (
            <Text category="label" status="accent">
              {t("interrupted")}
            </Text>
          ) : (
            <LiveMark {...props} />
          )}
        </View>
      )}
    </View>
  );
}

interface PlayerSlideNumberProps {
  /** Index of the slide, starting at 0. */
  currentSlide: number;
  /**
   * A count, not an index: with 10 slides, the last one has index 9 and shows 10 before the total
   * of 10.
   */
  totalSlides: number;
  /** Colour of the text. The default is a light colour for text on top of a video or picture. */
  color?: string;
}

/**
 * Adds 1 to the index, so the first slide shows as 1. A given `color` overrides the text status in
 * both texts, but the translucent strip behind them stays the same.
 */
export function PlayerSlideNumber({ currentSlide, totalSlides, color }: PlayerSlideNumberProps) {
  const { sx } = useTheme();
  const { t } = useTranslation("player");
  const backgroundColor = useKittenTheme()["color-basic-transparent-300"];
  const strip = { flexDirection: "row", alignItems: "center", minHeight: moderateScale(32) } as const;
  return (
    <View style={[strip, sx({ padding: 2 }), { backgroundColor }]}>
      <Text category="label" status="control" style={[sx({ marginRight: 1 }), color && { color }]}>
        {currentSlide + 1}
      </Text>
      <Text category="label" status="control" style={color && { color }}>
        {`${t("slideOn")} ${totalSlides}`}
      </Text>
    </View>
  );
}

/**
 * Limited to one line, so a long title is cut off instead of making the tab taller.
 */
export const PlayerTabLabel = ({ title }: { title: string }) => (
  <Text category="s1" numberOfLines={1}>
    {title}
  </Text>
);
