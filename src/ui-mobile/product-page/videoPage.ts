import { getYoutubeVideoId } from "@/core/utils";

/** The video player's icons. Without them in the page, the player would download them from its developers' server. */
const signs = `<svg style="display:none"><symbol id="plyr-play"><path d="M15.562 8.1L3.87.225c-.818-.562-1.87 0-1.87.9v15.75c0 .9 1.052 1.462 1.87.9L15.563 9.9c.584-.45.584-1.35 0-1.8z"/></symbol><symbol id="plyr-pause"><path d="M6 1H3c-.6 0-1 .4-1 1v14c0 .6.4 1 1 1h3c.6 0 1-.4 1-1V2c0-.6-.4-1-1-1zm6 0c-.6 0-1 .4-1 1v14c0 .6.4 1 1 1h3c.6 0 1-.4 1-1V2c0-.6-.4-1-1-1h-3z"/></symbol><symbol id="plyr-settings"><path d="M16.135 7.784a2 2 0 0 1-1.23-2.969c.322-.536.225-.998-.094-1.316l-.31-.31c-.318-.318-.78-.415-1.316-.094a2 2 0 0 1-2.969-1.23C10.065 1.258 9.669 1 9.219 1h-.438c-.45 0-.845.258-.997.865a2 2 0 0 1-2.969 1.23c-.536-.322-.999-.225-1.317.093l-.31.31c-.318.318-.415.781-.093 1.317a2 2 0 0 1-1.23 2.969C1.26 7.935 1 8.33 1 8.781v.438c0 .45.258.845.865.997a2 2 0 0 1 1.23 2.969c-.322.536-.225.998.094 1.316l.31.31c.319.319.782.415 1.316.094a2 2 0 0 1 2.969 1.23c.151.607.547.865.997.865h.438c.45 0 .845-.258.997-.865a2 2 0 0 1 2.969-1.23c.535.321.997.225 1.316-.094l.31-.31c.318-.318.415-.781.094-1.316a2 2 0 0 1 1.23-2.969c.607-.151.865-.547.865-.997v-.438c0-.451-.26-.846-.865-.997zM9 12a3 3 0 1 1 0-6 3 3 0 0 1 0 6z"/></symbol></svg>`;

/** Only characters of a valid id are accepted, because any others could inject HTML into the page. */
const idOf = (video: string) => /^[\w-]*/.exec(getYoutubeVideoId(video))?.[0] ?? "";

/**
 * Returns an HTML page that starts a YouTube video as soon as the player is ready. `video` is the video's URL or id,
 * and `style` and `script` are the code of the player.
 */
export const getWebViewPage = (
  video: string,
  { style, script }: { style: string; script: string },
): string => `<!DOCTYPE html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>${style}</style></head>
<body style="width:100%;height:100%;margin:0;padding:0;display:table;background:transparent">${signs}
<div style="display:table-cell;width:100%;text-align:center;vertical-align:middle;background:transparent">
<div id="player" style="display:inline-block" data-plyr-provider="youtube" data-plyr-embed-id="${idOf(video)}"></div>
</div>
<script>${script}</script>
<script>
const player = new Plyr("#player", { controls: ["play", "progress", "settings"], loadSprite: false });
player.on("ready", () => player.play());
</script></body></html>`;
