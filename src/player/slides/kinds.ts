/*
 * Maps the media type of a slide to the component that plays it. `play` wraps each player so that
 * they all take the same `SlideProps`, and `playerOf` makes the choice. The wrappers are created
 * once, when the module loads. Creating them during rendering would give React a new component
 * type each time, and it would unmount the running player.
 */
import { type ComponentType, createElement } from "react";
import { type MediaType, mediaType } from "@/core/enums";
import type { SlideData, SlideProps } from "../core";
import HostedVideo from "../media/hosted";
import LiveClass from "../media/live";
import WebPackage from "../media/packages";
import Pdf from "../media/pdf";
import Pictures from "../media/pictures";
import Podcast from "../media/podcast";
import Streaming from "../media/streaming";
import SectionalQuiz from "../panels/quiz";

/** Binds additional props to a player. */
const play =
  <Props extends SlideProps>(Player: ComponentType<Props>, more?: Omit<Props, keyof SlideProps>) =>
  (props: SlideProps) =>
    createElement(Player, { ...props, ...more } as Props);

/**
 * The same component also plays the live type in the table below, with `isTavoroLive` set to true.
 * Additional props are applied last and win over props of the slide.
 */
const streaming = play(Streaming, { isTavoroLive: false });

const picture = play(Pictures);
const hosted = play(HostedVideo);
const pdf = play(Pdf);
const webPackage = play(WebPackage);

const podcast = play(Podcast);
/**
 * Audio types that move from the streaming player to the podcast player when the lesson runs as a
 * podcast.
 */
const podcastKinds: MediaType[] = [
  mediaType.UNENCRYPTED_ADASH,
  mediaType.CENC_ADASH,
  mediaType.AUDIO_CENC_M4F,
];

/** The player for each media type. Use `play` to create an entry. */
const kinds: Partial<Record<MediaType, ComponentType<SlideProps>>> = {
  [mediaType.UNENCRYPTED_IMAGE]: picture,
  [mediaType.DCF_IMAGE]: picture,
  [mediaType.YOUTUBE_VIDEO]: hosted,
  [mediaType.VIMEO_VIDEO]: hosted,
  [mediaType.UNENCRYPTED_PDF]: pdf,
  [mediaType.DCF_PDF]: pdf,
  [mediaType.UNENCRYPTED_DASH]: streaming,
  [mediaType.CENC_DASH]: streaming,
  [mediaType.HLS]: streaming,
  [mediaType.CENC_M4F]: streaming,
  [mediaType.UNENCRYPTED_ADASH]: streaming,
  [mediaType.CENC_ADASH]: streaming,
  [mediaType.AUDIO_CENC_M4F]: streaming,
  [mediaType.UNENCRYPTED_HTML]: webPackage,
  [mediaType.DCF_HTML]: webPackage,
  [mediaType.UNENCRYPTED_SCORM]: webPackage,
  [mediaType.DCF_SCORM]: webPackage,
  [mediaType.UNENCRYPTED_TINCAN]: webPackage,
  [mediaType.DCF_TINCAN]: webPackage,
  [mediaType.SECTION_QUIZ]: play(SectionalQuiz),
  [mediaType.LIVE_LESSON]: play(LiveClass),
  [mediaType.UNENCRYPTED_TAVO_LIVE]: play(Streaming, { isTavoroLive: true }),
};

/**
 * The podcast player needs both the flag and a type from the list. An HLS slide in a podcast
 * lesson therefore still gets the streaming player. The result is undefined for a type without an
 * entry, and the caller must handle that.
 */
export const playerOf = ({ type, isPodcastPlayer }: SlideData) =>
  isPodcastPlayer && podcastKinds.includes(type) ? podcast : kinds[type];
