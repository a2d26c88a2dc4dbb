import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { urls } from "@/core/constants";
import { readPageAsset, WebFrame } from "@/platform/webview";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { getWebViewPage } from "./videoPage";

export interface CoursePreviewThumbnailProps {
  courseDetails?: {
    courseTitle?: string | null;
    courseImageUrl?: string | null;
    /** Address or id of a YouTube video. */
    coursePromoUrl?: string | null;
  } | null;
  width: number;
  /** Whether another page covers this page. The picture then replaces the playing video. */
  isCovered?: boolean;
  onPlay?: () => void;
}

/**
 * Plays a YouTube video in a web view. YouTube refuses to play videos in pages without a web address, so the
 * generated page gets YouTube's address as its `baseUrl`.
 */
export function CoursePreviewPlayer({ url }: { url: string }) {
  const [html, setHtml] = useState("");
  useEffect(() => {
    Promise.all([readPageAsset("plyr.css"), readPageAsset("plyr.js")]).then(
      ([style, script]) => setHtml(getWebViewPage(url, { style, script })),
      (error) => console.log("The video player can't be read", String(error)),
    );
  }, [url]);
  if (!html) return null;
  const source = { html, baseUrl: urls.YOUTUBE_URL, needsOrigin: true };
  return <WebFrame isCacheEnabled={false} source={source} style={styles.player} />;
}

/** A product's picture. A press replaces it with the product's video. */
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
