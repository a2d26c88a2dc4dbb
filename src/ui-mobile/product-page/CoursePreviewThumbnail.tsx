import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { pageAssetsUrl, WebFrame } from "@/platform/webview";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { getWebViewPage } from "./videoPage";

export interface CoursePreviewThumbnailProps {
  courseDetails?: {
    courseTitle?: string | null;
    courseImageUrl?: string | null;
    /** A hosted video, by address or id. */
    coursePromoUrl?: string | null;
  } | null;
  width: number;
  /** Another page lies on top: what plays gives way to the picture. */
  isCovered?: boolean;
  /** The video begins. */
  onPlay?: () => void;
}

export const CoursePreviewPlayer = ({ url }: { url: string }) => (
  <WebFrame
    isCacheEnabled={false}
    source={{ html: getWebViewPage(url), baseUrl: pageAssetsUrl, needsOrigin: true }}
    style={styles.player}
  />
);

/** A product's picture, which gives way to its video at a press. */
export function CoursePreviewThumbnail(props: CoursePreviewThumbnailProps) {
  const { courseDetails, width, isCovered, onPlay } = props;
  const colors = useKittenTheme();
  const [isPlaying, setPlaying] = useState(false);
  useEffect(() => {
    if (isCovered) setPlaying(false);
  }, [isCovered]);
  const { courseTitle, courseImageUrl: picture, coursePromoUrl: video } = courseDetails ?? {};
  if (isPlaying && video)
    return (
      <View style={{ width, height: width * 0.5625 }}>
        <CoursePreviewPlayer url={video} />
      </View>
    );
  return (
    <Thumbnail
      source={picture}
      title={courseTitle}
      width={width}
      borderRadius="small"
      borderWidth={1}
      bgColor={[colors["color-primary-100"], colors["color-primary-200"]]}
      thumbnailSource={video || undefined}
      onHandlePlay={() => {
        setPlaying(true);
        onPlay?.();
      }}
    />
  );
}

const styles = StyleSheet.create({ player: { flex: 1, opacity: 0.99, overflow: "hidden" } });
