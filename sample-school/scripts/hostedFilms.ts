/*
 * Imitates two video providers by serving a script and a page that play one sample film in a plain
 * video element. Both start from playerScript, whose openFilm swaps the placeholder for the video,
 * and then translate between the element's events and the calls that the other side expects.
 * youtubeScript defines window.YT for this, while vimeoPage talks to the app through the bridge.
 * There, the pause at the end of the film isn't reported, because video.ended is already true by
 * then.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { bridgeScript } from "../../src/player/media/hosted/page/bridgeScript";
import { bytes, page } from "../kernel/reply";
import type { Call } from "../kernel/routes";

const cover = join(__dirname, "../media/films/cover.png");
/**
 * The film in the URL isn't looked at: each one gets the same cover.
 */
export const stillPicture = () => bytes(readFileSync(cover), "image/png");

const filmOf = ({ settings }: Call) => `${settings.CDNV6_BASE_URL}/long.mp4`;

/** Simulates the player script of an external video provider, because tests have no internet connection. */
const playerScript = (film: string) => `
const openFilm = (place, hasControls) => {
  const video = document.createElement("video");
  Object.assign(video, { src: "${film}", controls: hasControls, playsInline: true });
  video.style.cssText = "width:100%;height:100%";
  place.replaceWith(video);
  return video;
};`;

/**
 * The keys of states are names of video events, so they must stay as the browser spells them; the
 * numbers are what onStateChange receives, for example 2 on pause. Player is a function rather
 * than an arrow so that this is the new player, also inside the listeners. The timeout calls the
 * page's ready callback after this script has finished.
 */
export const youtubeScript = (call: Call) =>
  bytes(
    Buffer.from(`${playerScript(filmOf(call))}
const states = { ended: 0, playing: 1, pause: 2, waiting: 3 };
window.YT = {
  Player: function (place, { playerVars, events }) {
    const video = openFilm(document.getElementById(place), playerVars.controls === 1);
    for (const [event, data] of Object.entries(states))
      video.addEventListener(event, () => events.onStateChange({ data, target: this }));
    video.addEventListener("loadedmetadata", () => events.onReady({ target: this }));
    this.playVideo = () => void video.play();
    this.pauseVideo = () => video.pause();
    this.seekTo = (seconds) => { video.currentTime = seconds; };
    this.setPlaybackRate = (rate) => { video.playbackRate = rate; };
    this.getDuration = () => video.duration;
    this.getCurrentTime = () => video.currentTime;
  }
};
setTimeout(() => window.onYouTubeIframeAPIReady());`),
    "text/javascript; charset=utf-8",
  );

/**
 * vimeoPage puts this text between single quotes, so the app gets a JSON string; an id with a
 * single quote would break the script.
 */
const qualities = JSON.stringify([{ id: "auto" }, { id: "1080p" }, { id: "720p" }]);

/** The page on the school's server that embeds Vimeo videos. */
export const vimeoPage = (call: Call) =>
  page(`<!doctype html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height:100%; margin:0; background:#000; overflow:hidden }</style></head>
<body><div id="player"></div><script>${bridgeScript}${playerScript(filmOf(call))}
let video;
const tell = (...event) => callApp(...event).catch(() => {});
const callApp = openBridge({
  createPlayer() {
    video = openFilm(document.getElementById("player"), false);
    video.onloadedmetadata = () => {
      tell("onReady", {});
      tell("onDurationReady", video.duration, '${qualities}');
    };
    video.onplay = () => tell("onPlay");
    video.onpause = () => video.ended || tell("onPaused");
    video.onended = () => tell("onPlayEnd");
    setInterval(() => video.paused || tell("onProgress", video.currentTime), 500);
  },
  playVideo: () => void video.play(),
  pauseVideo: () => video.pause(),
  seekTo: (seconds) => { video.currentTime = seconds; },
  changeSpeed: (rate) => { video.playbackRate = rate; },
  setQuality: (quality) => { document.title = quality; }
});</script></body></html>`);
