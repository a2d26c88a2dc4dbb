/*
 * Holds small presentational pieces for the player: containers, a loading view, parts of
 * discussion lists, the completion icon, tab labels and the marks on the timeline. None of them
 * keeps state; they derive what they show from their props and the theme. The two timeline bars
 * share `Ticks`, which places thin lines at positions that the caller has already worked out.
 */
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { iconConstants, pictureSource } from "@/assets";
import { Avatar, Layout, type Level } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { lessonKind } from "@/ui-mobile/lesson-icons";
import { BusySign, Spinner } from "@/ui-mobile/loading";
import { Badge } from "@/ui-mobile/pricing";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

const centred = { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" } as const;

interface ContainerProps {
  style?: StyleProp<ViewStyle>;
  level?: Level;
  children?: ReactNode;
}

/**
 * A given `style` replaces the default instead of extending it. A caller that passes one must set
 * the size and the centring itself if it needs them.
 */
export const PlayerContainer = ({ style = centred, level = "2", children }: ContainerProps) => (
  <Layout level={level} style={style}>
    {children}
  </Layout>
);

export const PlayerLoader = () => (
  <PlayerContainer level="4">
    <Spinner size="medium" status="primary" />
  </PlayerContainer>
);

/** Below a list of discussions while it grows. */
export function DiscussionListFooter() {
  const { sx } = useTheme();
  return (
    <View style={[sx({ paddingVertical: 5 }), { height: moderateScale(168) }]}>
      <BusySign size="small" color={useKittenTheme()["color-primary-500"]} />
    </View>
  );
}

/** Who wrote something. A bare name leads to no picture, and the phone draws none of lines. */
export function DiscussionAvatar({ profilePhotoUrl }: { profilePhotoUrl?: string | null }) {
  // The search for a slash starts at the second character, so a leading slash alone doesn't count:
  // "/me.png" gives the default picture, while "/media/me.png" is used. A URL with ".svg" anywhere
  // in it also gives the default picture.
  const isPicture = profilePhotoUrl?.includes("/", 1) && !profilePhotoUrl.includes(".svg");
  return <Avatar source={pictureSource(isPicture ? profilePhotoUrl : undefined)} />;
}

interface ReplyCountProps {
  replyCount?: number;
  isAnsweredByFaculty?: boolean;
}

export function ReplyCountComponent({ replyCount, isAnsweredByFaculty }: ReplyCountProps) {
  // Zero and a missing count both show nothing. Other counts are padded to two digits: 7 becomes
  // "07", 12 stays "12" and 120 stays "120".
  if (!replyCount) return null;
  return (
    <Badge
      shape="circle"
      size="tiny"
      category="label"
      color={isAnsweredByFaculty ? "success" : "basic"}
      value={String(replyCount).padStart(2, "0")}
    />
  );
}

interface CompletionProps {
  /** Lessons that the learner has completed. */
  currentCourseCompletionStats?: readonly number[] | null;
  lessonId: number;
  type: number;
  isCurrentLesson?: boolean;
  style?: TextStyle;
}

/**
 * The caller's `style` is spread first, so the margin, height and tint set here win over it. A
 * lesson kind without an `openIcon` falls back to the video icon.
 */
export function CompletedLessonIndicator(props: CompletionProps) {
  const colors = useKittenTheme();
  const isCompleted = Boolean(props.currentCourseCompletionStats?.includes(props.lessonId));
  const pending = colors[props.isCurrentLesson ? "color-primary-500" : "text-hint-color"];
  const tintColor = isCompleted ? colors["text-primary-color"] : pending;
  return (
    <Icon
      name={iconConstants[isCompleted ? "check" : (lessonKind(props.type).openIcon ?? "video")]}
      style={{ ...props.style, marginBottom: 3, height: 24, tintColor }}
    />
  );
}

export const PlayerTabLabel = ({ title }: { title: string }) => (
  <Text category="s1" numberOfLines={1}>
    {title}
  </Text>
);

/** Stands at the foot of what can be swiped up. */
export const SwipeFromBottomIndicator = () => (
  <View style={[handle, { backgroundColor: useKittenTheme()["text-basic-color"] }]} />
);

/**
 * Declared after the component that uses it. This works because the component reads it when it
 * renders, after the module has loaded.
 */
const handle = {
  position: "absolute",
  bottom: 5,
  alignSelf: "center",
  width: 100,
  height: 3,
  borderRadius: 3,
} as const;

const tick = { position: "absolute", width: 2, borderRadius: 3 } as const;

/**
 * `at` holds distances from the left edge in layout units, not fractions or seconds. A tick starts
 * at its position and extends 2 units to the right. `left` comes last in the styles so that the
 * shared style can't move a tick, and touches pass through to whatever lies behind.
 */
const Ticks = ({ at, style }: { at: readonly number[]; style: ViewStyle }) => (
  <View pointerEvents="none">
    {at.map((left, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two marks may stand at the same place
      <View key={place} style={[tick, style, { left }]} />
    ))}
  </View>
);

/**
 * These ticks are taller than those of chapters but share their middle: unscaled, 7 + 5 / 2 and 8
 * + 3 / 2 are both 9.5. Change `top` and `height` together in both bars.
 */
export const BookmarkBar = ({ bookmarkPositions }: { bookmarkPositions: readonly number[] }) => (
  <Ticks
    at={bookmarkPositions}
    style={{ top: 7, height: moderateScale(5), backgroundColor: useKittenTheme()["color-warning-500"] }}
  />
);

export const ChapterBar = ({ chapterPositions }: { chapterPositions: readonly number[] }) => (
  <Ticks at={chapterPositions} style={{ top: 8, height: moderateScale(3), backgroundColor: "#000" }} />
);
