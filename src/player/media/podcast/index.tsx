/*
 * Builds the podcast player that is loaded lazily, wrapped in its status, watermark and DRM gates.
 */
import { connectLazyLoader } from "../../core";
import { connectDrmSwitch, connectSlideStatus, connectWatermark } from "../../gates";
import { PodcastPlayer } from "./PodcastPlayer";

export default connectLazyLoader(connectSlideStatus(connectWatermark(connectDrmSwitch(PodcastPlayer))));
