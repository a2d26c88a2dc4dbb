const filmLength = 90;
const lengths: Record<string, number> = { Long: 600, Short: 45 };

/** The first word of a film's name tells how long it is, where that isn't the film's own length. */
export const lengthOf = (stem: string) => lengths[stem.split(/[ -]/)[0]];

/** The film of ninety seconds as a shorter one, or as a longer one that shows it again and again. */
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

/** Parts of the film by the quality in which learners keep it on the phone. */
const parts = { H: 4, M: 3, A: 1, L: 0 } as const;
const soundPart = 5;

const isSound = (stem: string) => stem.startsWith("Sounds");

/** The manifest that learners watch by: of sounds, of films with five heights, or of all others. */
const manifestOf = (stem: string) => (isSound(stem) ? "audio" : stem.startsWith("Five") ? "five" : "stream");

/** Names of a film's files as the platform has them, with the file that stands for each. */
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

/** Quality of a manifest for the phone, such as "OfflineDash_Video_HQ_ctr.mpd". */
export const offlineQuality = (name: string) => /^OfflineDash_(Audio|Video_([HMAL])Q)_/.exec(name);

/** A manifest with one height, whose parts bear the names under which the phone keeps them. */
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
