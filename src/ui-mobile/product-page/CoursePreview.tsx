/*
 * Shows a product's picture in a box as wide as the screen and, if there is a video, replaces it
 * with the player after a press. The video's address and `isPlaying` together choose between three
 * views: the player, the picture as a play button, or a shaded picture without a button. Nothing
 * here sets `isPlaying` back to false, so the player stays while the component is mounted and has
 * a video.
 */
import { useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { iconConstants, pictureSource } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { Picture } from "@/ui-mobile/images";
import { CourseThumbnail } from "@/ui-mobile/states";
import { labelOn, useKittenTheme } from "@/ui-mobile/theme";
import { CourseDetailsHeader, type CourseDetailsHeaderProps } from "./CourseDetailsHeader";
import { CoursePreviewPlayer, type CoursePreviewThumbnailProps } from "./CoursePreviewThumbnail";

export interface CoursePreviewProps {
  data: Pick<CoursePreviewThumbnailProps, "courseDetails"> &
    Pick<CourseDetailsHeaderProps, "leftText" | "transparant"> & { courseImage?: string | null };
  callbacks: Pick<CourseDetailsHeaderProps, "leftOnPress">;
}

/**
 * The sign's colour comes from `labelOn`, which is given the ground it lies on, so both follow the
 * theme.
 */
function PlaySign() {
  const colors = useKittenTheme();
  const ground = colors["color-primary-500"];
  return (
    <View style={[styles.sign, { backgroundColor: ground }]}>
      <Icon name={iconConstants.playCircle} style={{ height: 24, tintColor: labelOn(colors, ground) }} />
    </View>
  );
}

/** A product's picture or video, as wide as the screen, with a back button over it. */
export function CoursePreview({ data, callbacks }: CoursePreviewProps) {
  const { width } = useWindowDimensions();
  const [isPlaying, setPlaying] = useState(false);
  const { courseTitle, coursePromoUrl: video } = data.courseDetails ?? {};
  // A press alone isn't enough: if the address disappears while the video plays, the picture
  // returns.
  const isFilm = Boolean(isPlaying && video);
  // Built once and placed either inside the play button or directly in the box. "stretch" fills
  // the box even if the picture has other proportions, which distorts it.
  const picture = data.courseImage ? (
    <Picture source={pictureSource(data.courseImage)} resizeMode="stretch" style={StyleSheet.absoluteFill} />
  ) : (
    // If the product has a video, the title isn't shown, because the play button would cover it.
    <CourseThumbnail courseTitle={(!video && courseTitle) || undefined} style={StyleSheet.absoluteFill} />
  );
  // The factor 0.5625 is 9 / 16, so a width of 400 gives a height of 225. While the video plays,
  // the header becomes an ordinary bar above it, unless the caller asks for `transparant`, and the
  // player gets the remaining height.
  return (
    <View style={{ width, height: width * 0.5625 }}>
      <CourseDetailsHeader
        transparant={!isFilm || data.transparant}
        leftText={data.leftText}
        leftOnPress={callbacks.leftOnPress}
      />
      {isFilm && <CoursePreviewPlayer url={video ?? ""} />}
      {!isFilm && video && (
        <Pressable
          role="button"
          accessibilityLabel="Play"
          onPress={() => setPlaying(true)}
          style={styles.middle}
        >
          {picture}
          <PlaySign />
        </Pressable>
      )}
      {!video && picture}
      {!video && <View style={[StyleSheet.absoluteFill, styles.shade]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  sign: { padding: 16, borderRadius: 4 },
  shade: { backgroundColor: "rgba(0,0,0,0.5)" },
});
