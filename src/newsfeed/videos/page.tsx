/*
 * Connects the page for all live videos to the newsfeed data, behind a navigation gate and with a
 * template that can choose the layout.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Newsfeed, type NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { VideoAllView } from "./VideoAllView";

const VideoViewAll = templateSelector("VideoViewAll", { default: VideoAllView });

export default navigationGate<PageProps<"videoViewAll">>(
  Newsfeed((props: NewsfeedProps) => <VideoViewAll {...props} />),
);
