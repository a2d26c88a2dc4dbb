const filmLength = 90;
const lengths: Record<string, number> = { Long: 600, Short: 45 };

/** The first word of a video's name can set its length in seconds. */
export const lengthOf = (stem: string) => lengths[stem.split(/[ -]/)[0]];

/** Changes the length of the 90-second demo video: cuts it off, or repeats it. */
export function stretch(manifest: string, seconds: number): string {
  const [head, ...rest] = manifest.split(/<Period [^>]*>/);
  const body = rest.join("").split("</Period>")[0];
  const periods = Array.from({ length: Math.ceil(seconds / filmLength) }, (_, index) => {
    const start = index * filmLength;
    const duration = Math.min(filmLength, seconds - start);
    return `<Period id="${index}" start="PT${start}S" duration="PT${duration}S">${body}</Period>`;
  });
  const timed = head.replace(
    /mediaPresentationDuration="[^"]*"/,
    `mediaPresentationDuration="PT${seconds}S"`,
  );
  return `${timed}${periods.join("\n")}</MPD>`;
}

/** For each quality level, the number in the name of the demo video's file, such as 4 in `part4.mp4`. */
const parts = { H: 4, M: 3, A: 1, L: 0 } as const;
const soundPart = 5;

const isSound = (stem: string) => stem.startsWith("Sounds");

/** Selects the streaming manifest: for audio, for a video with five resolutions, or the default. */
const manifestOf = (stem: string) => (isSound(stem) ? "audio" : stem.startsWith("Five") ? "five" : "stream");

/** Maps a file name that the app requests to a file of the demo video. */
export function streamFile(name: string, stem: string): string {
  if (/^stream\.(mpd|m3u8)$/.test(name)) return `${manifestOf(stem)}.${name.split(".")[1]}`;
  const [, quality] = /(?:dash|v)([HMAL])\w*Stream\.mp4$/.exec(name.replace("AudioStream", "Sound")) ?? [];
  if (quality) return `part${parts[quality as keyof typeof parts]}.mp4`;
  return /(?:dashAudio|a)Stream\.mp4$/.test(name) ? `part${soundPart}.mp4` : name;
}

export interface Kept {
  video: string;
  audio: string;
}

/** Parses the name of a download manifest, such as "OfflineDash_Video_HQ_ctr.mpd", which contains the quality. */
export const offlineQuality = (name: string) => /^OfflineDash_(Audio|Video_([HMAL])Q)_/.exec(name);

/** A manifest for downloads. It contains a single resolution, and the file names that the app uses on the phone. */
export function keepable(manifest: string, quality: string | undefined, names: Kept): string {
  const part = quality && `part${parts[quality as keyof typeof parts]}.mp4`;
  const one = manifest.replace(/<Representation [\s\S]*?<\/Representation>/g, (text) =>
    text.includes(`part${soundPart}.mp4`) || (part && text.includes(part)) ? text : "",
  );
  const filled = part
    ? one.replace(part, names.video)
    : one.replace(/<AdaptationSet id="0"[\s\S]*?<\/AdaptationSet>/, "");
  return filled.replace(`part${soundPart}.mp4`, names.audio);
}
