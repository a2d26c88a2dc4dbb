import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { Newsfeed, type NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { VideoAllView } from "./VideoAllView";

const VideoViewAll = templateSelector("VideoViewAll", { default: VideoAllView });

export default navigationGate(Newsfeed((props: NewsfeedProps) => <VideoViewAll {...props} />));
