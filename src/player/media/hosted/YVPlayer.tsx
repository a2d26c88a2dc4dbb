import { useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { urls } from "@/core/constants";
import { KvoLogger, withoutQuery } from "@/core/log";
import { WebFrame, type WebFrameHandle, type WebSource } from "@/platform/webview";
import { isMediaYouTube, type SlideProps, shouldUseYoutubePlayer } from "../../core";
import { restScript } from "./page/restScript";
import { youtubePage } from "./page/youtubePage";
import { useFaults } from "./useFaults";
import { usePagePlayer } from "./usePagePlayer";

const { YOUTUBE_URL } = urls;
const VIMEO_PAGE = `${urls.SCRIPTS_BASE_URL}/vimeo-web-view/`;

const log = (where: string, message: string) => KvoLogger.info("lplayer: YoutubePlayer", where, message);

/** Plays a YouTube or Vimeo video in a web view. */
export function YVPlayer(props: SlideProps) {
  const { data, theme, dimensions } = props;
  const isYouTube = isMediaYouTube(data.type);
  const usesProviders = shouldUseYoutubePlayer();
  const hasOwnControls = isYouTube && usesProviders;
  const frame = useRef<WebFrameHandle>(null);
  const [isLoaded, setLoaded] = useState(false);
  const faults = useFaults(data);
  const player = usePagePlayer(props, frame, faults);
  const source = useMemo(
    (): WebSource =>
      isYouTube
        ? { html: youtubePage(YOUTUBE_URL, hasOwnControls), baseUrl: YOUTUBE_URL, needsOrigin: true }
        : { uri: VIMEO_PAGE },
    [isYouTube, hasOwnControls],
  );
  /**
   * Whether the web view may open a URL. Once the video has started, links in the YouTube or Vimeo player are
   * blocked, because they would lead the learner away from the video.
   */
  const shouldOpen = (url: string) => {
    log("onNavigation()", `YVPlayer Navigation changed, event = ${withoutQuery(url)}`);
    if (!usesProviders || !player.hasStarted()) return true;
    log("onNavigation()", "YVPlayer already play started, blocking navigation");
    return false;
  };
  log("render()", "Rendering - YoutubePlayer component ");
  return (
    // Only YouTube's own controls need touches. Otherwise, the touches go to the app's controls.
    <View pointerEvents={hasOwnControls ? "auto" : "none"} style={dimensions}>
      <WebFrame
        ref={frame}
        source={source}
        style={{
          ...dimensions,
          backgroundColor: theme.slide.readerBackgroundColor,
          opacity: isLoaded ? 1 : 0,
        }}
        script={restScript}
        isCacheEnabled={false}
        shouldOpen={shouldOpen}
        onMessage={({ text }) => player.listen(text)}
        onLoadEnd={() => setLoaded(true)}
        onError={faults.onPageError}
        onRestart={() => faults.onPageError("The page has ended")}
      />
    </View>
  );
}
