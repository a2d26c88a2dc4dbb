import { type ColorValue, Pressable, type StyleProp, View } from "react-native";
import { type IconName, type IconStyle, iconConstants } from "@/assets";
import type { VideoPlayStatus } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { BusySign, Spinner } from "@/ui-mobile/loading";
import { feedbackOf } from "@/ui-mobile/press";
import { moderateScale } from "@/ui-mobile/sizes";
import { Button, Text } from "@/ui-mobile/text";
import { iconOn, textOn, useKittenTheme, useTheme } from "@/ui-mobile/theme";

interface PlayerIconProps {
  iconName: IconName;
  style?: StyleProp<IconStyle>;
  color?: ColorValue;
}

export function PlayerIcon({ iconName, style, color }: PlayerIconProps) {
  const { theme } = useTheme();
  const onMedia = useKittenTheme()["color-basic-100"];
  const tintColor = color ?? onMedia;
  return <Icon name={iconName} style={[{ height: theme.sizes.iconSize, tintColor }, style]} />;
}

interface IconPressProps extends PlayerIconProps {
  label: string;
  onPress?: () => unknown;
  disabled?: boolean;
  inset?: number;
}

/**
 * With `disabled`, screen readers announce the button as disabled. Presses still call `onPress`, which must itself
 * check whether the action is allowed.
 */
export const IconPress = ({ label, onPress, disabled, inset = 0, ...icon }: IconPressProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    aria-disabled={disabled}
    onPress={() => onPress?.()}
    style={(state) => [{ padding: inset }, feedbackOf(state)]}
  >
    <PlayerIcon {...icon} />
  </Pressable>
);

interface BookmarkProps {
  onPress?: () => unknown;
  isBookmarked: boolean;
  /**
   * Colour of the icon while there is no bookmark. It must be set if the background is light, because the default
   * colours are made for dark backgrounds.
   */
  color?: ColorValue;
}

export function Bookmark({ onPress, isBookmarked, color }: BookmarkProps) {
  const colors = useKittenTheme();
  const marked = color ? colors["color-primary-500"] : textOn(colors, "color-primary-500", ["#000000"]);
  return (
    <IconPress
      label="Bookmark"
      onPress={onPress}
      inset={moderateScale(10)}
      iconName={isBookmarked ? iconConstants.bookmarkFilled : iconConstants.bookmark}
      color={isBookmarked ? marked : color}
    />
  );
}

interface SeekButtonProps {
  playingState: VideoPlayStatus;
  onPress: () => unknown;
  iconName: IconName;
  label: string;
  isPodcastPlayer?: boolean;
}

export function SeekButton({ playingState, isPodcastPlayer, ...press }: SeekButtonProps) {
  const colors = useKittenTheme();
  if (playingState === "idle" || playingState === "completed") return <View />;
  const height = moderateScale(isPodcastPlayer ? 24 : 48);
  const color = colors[isPodcastPlayer ? "text-basic-color" : "color-basic-default"];
  return <IconPress {...press} style={{ height }} color={color} />;
}

interface SkipButtonProps {
  onPress: () => unknown;
  iconName: IconName;
  label: string;
  disabled?: boolean;
}

export function SkipButton({ disabled, ...press }: SkipButtonProps) {
  const colors = useKittenTheme();
  const color = colors[disabled ? "text-disabled-color" : "text-basic-color"];
  return <IconPress {...press} disabled={disabled} style={{ height: moderateScale(32) }} color={color} />;
}

export interface PlayPauseOpenProps {
  isMediaSth: boolean;
  isMediaPdf: boolean;
  playingState: VideoPlayStatus;
  isBuffering: boolean;
  onPress: () => unknown;
  isPodcastPlayer?: boolean;
}

const disc = {
  width: moderateScale(64),
  height: moderateScale(64),
  borderRadius: 48,
  alignItems: "center",
  justifyContent: "center",
} as const;

/** The button has the same size in all states, so that the buttons beside it don't move. */
const middle = {
  width: moderateScale(48),
  height: moderateScale(48),
  alignItems: "center",
  justifyContent: "center",
} as const;

/** The button in the middle of a slide: it plays, pauses, replays, or opens content that has its own screen. */
export function PlayPauseOpen(props: PlayPauseOpenProps) {
  const { playingState, isBuffering, onPress, isPodcastPlayer } = props;
  const colors = useKittenTheme();
  const { t } = useTranslation("player");
  const isPlaying = playingState === "playing";
  const isWaiting = isPlaying && isBuffering;
  if (!isWaiting && (props.isMediaSth || props.isMediaPdf))
    return (
      <Button status="primary" onPress={() => onPress()}>
        {t(props.isMediaSth ? "openArticle" : "openPdf").toUpperCase()}
      </Button>
    );
  const label = isPlaying ? "Pause" : playingState === "completed" ? "Play again" : "Play";
  // While the video loads, the button shows a spinner and ignores presses. If another element replaced the
  // button, the keyboard's focus would be lost.
  const button = {
    role: "button",
    accessibilityLabel: isWaiting ? t("common:loading") : label,
    "aria-disabled": isWaiting,
    onPress: () => void (isWaiting || onPress()),
  } as const;
  if (isPodcastPlayer) {
    const backgroundColor = colors["color-primary-500"];
    const token = isPlaying && !isWaiting ? "color-basic-default" : "color-basic-200";
    // Many schools choose a light primary colour for dark mode. The icon's colour must stand out from it.
    const tintColor = iconOn(colors, token, [backgroundColor]);
    return (
      <Pressable {...button} style={[disc, { backgroundColor }]}>
        {isWaiting ? (
          <BusySign color={tintColor} />
        ) : (
          <Icon
            name={isPlaying ? "Pause-circle" : "Play-circle-fill"}
            style={{ height: moderateScale(24), tintColor }}
          />
        )}
      </Pressable>
    );
  }
  const { repeat, playCircle, pauseCircle } = iconConstants;
  return (
    <Pressable {...button} style={(state) => [middle, !isWaiting && feedbackOf(state)]}>
      {isWaiting ? (
        <Spinner size="medium" status="control" />
      ) : (
        <PlayerIcon
          iconName={playingState === "completed" ? repeat : isPlaying ? pauseCircle : playCircle}
          style={{ height: moderateScale(48) }}
          color={colors["color-basic-default"]}
        />
      )}
    </Pressable>
  );
}

interface LikeProps {
  isLiked: boolean;
  onPress: () => unknown;
  disabled?: boolean;
}

/** A heart button without a state of its own. The parent can use `useShownFlag` for the state. */
export function PlayerLikeButton({ isLiked, onPress, disabled }: LikeProps) {
  const colors = useKittenTheme();
  const liked = colors[isLiked ? "color-primary-500" : "text-basic-color"];
  return (
    <Pressable
      role="button"
      accessibilityLabel="Like"
      aria-pressed={isLiked}
      disabled={disabled}
      onPress={() => onPress()}
    >
      <Icon
        name={isLiked ? iconConstants.heartFill : iconConstants.heart}
        style={{ height: moderateScale(24), tintColor: disabled ? colors["text-disabled-color"] : liked }}
      />
    </Pressable>
  );
}

export function UpNext({ onPress }: { onPress: () => unknown }) {
  const { sx } = useTheme();
  const { t } = useTranslation("newsfeed");
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={[sx({ margin: 1, marginTop: 3 }), { minHeight: moderateScale(40), alignItems: "center" }]}
    >
      <PlayerIcon iconName="Up" style={{ height: 24 }} color={useKittenTheme()["text-basic-color"]} />
      <Text category="s2">{t("upNext")}</Text>
    </Pressable>
  );
}
