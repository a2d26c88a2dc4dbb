import { bridgeScript } from "./bridgeScript";

/**
 * Script that controls the YouTube player. It loads YouTube's own script, and queues commands until the
 * player is ready.
 */
const playerScript = (site: string, hasControls: boolean) => `
const preset = {
  enablejsapi: 1, autoplay: 0, rel: 0, controls: ${hasControls ? 1 : 0}, playsinline: 1, modestbranding: 1, showinfo: 0, fs: 0
};
// In a browser, this page is an iframe made from HTML text. Its address has no host, so the player can't read
// the origin from it.
if (!location.host) preset.origin = window.origin;
const loadProvider = () => new Promise((resolve, reject) => {
  window.onYouTubeIframeAPIReady = resolve;
  const script = document.createElement("script");
  script.onerror = () => reject(new Error("The provider's script can't be loaded"));
  script.src = "${site}/iframe_api";
  document.head.appendChild(script);
});
let ready = new Promise(() => {});
let duration = 0;
let timer;
let isStill = false;
const tell = (...call) => callApp(...call).catch(() => {});
const run = (method, ...values) => void ready.then((player) => player[method](...values)).catch(() => {});

function onState(player, state) {
  if (state === 1 && !duration) {
    duration = player.getDuration();
    tell("onDurationReady", duration);
    timer = timer || setInterval(() => isStill || tell("onProgress", player.getCurrentTime()), 500);
  }
  isStill = state !== 1;
  const event = { 0: "onPlayEnd", 1: "onPlay", 2: "onPaused" }[state];
  if (event) tell(event);
}

function createPlayer(options) {
  const playerVars = { ...preset, ...options.playerVars };
  ready = loadProvider().then(() => new Promise((resolve) => {
    const player = new YT.Player("player", {
      width: "100%", height: "100%", ...options, playerVars,
      events: {
        onReady: () => { resolve(player); tell("onReady", {}); },
        onStateChange: ({ data }) => onState(player, data),
        onError: ({ data }) => tell("onError", { data })
      }
    });
  }));
  ready.catch((error) => tell("onError", { data: error.message }));
  if (playerVars.autoplay) run("playVideo");
}

const callApp = openBridge({
  createPlayer,
  playVideo: () => run("playVideo"),
  pauseVideo: () => run("pauseVideo"),
  seekTo: (seconds) => run("seekTo", seconds, true),
  changeSpeed: (rate) => run("setPlaybackRate", rate),
  // YouTube chooses the quality itself.
  setQuality: () => {}
});`;

/** Web page that plays a YouTube video, with YouTube's own controls or without controls. */
export const youtubePage = (site: string, hasControls: boolean) => `<!DOCTYPE html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
html, body { width: 100%; height: 100%; margin: 0; padding: 0; background: #000; overflow: hidden }
body { display: flex; align-items: center; justify-content: center }
</style></head>
<body><div id="player"></div><script>${bridgeScript}${playerScript(site, hasControls)}</script></body></html>`;
