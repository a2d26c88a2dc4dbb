import { device } from "@/platform/device";
import { fileType } from "../constants";
import type { PictureSize } from "./downloadQuality";

/** One of the files of a stream. The manifest file lists the other files. */
export interface StreamPart {
  number: number;
  /** The file name in the stream's folder on the host. */
  remote: string;
  /** End of the file name on the device, and in the download records unless `keyEnding` is set. */
  ending: string;
  keyEnding?: string;
  isManifest?: boolean;
}

interface Stream {
  kind: number;
  stem: string;
  size: PictureSize;
  variant: string;
  isV6: boolean;
}

function playlists({ kind, size, variant, isV6 }: Stream): StreamPart[] {
  const sound = "OfflineHls_Stream_Audio.m3u8";
  const list = (number: number, remote: string, name: "Video" | "Audio"): StreamPart => {
    const keyEnding = `${name.toLowerCase()}_${variant}.m3u8`;
    return { number, remote, keyEnding, ending: isV6 ? `Stream_${name}_${variant}.m3u8` : keyEnding };
  };
  const first = { number: 2, ending: `stream_${variant}.m3u8`, isManifest: true };
  if (kind === fileType.ENCRYPTED_AUDIO) return [{ ...first, remote: sound }];
  return [
    { ...first, remote: `OfflineHls_Video_${size.letter}Q_${variant}.m3u8` },
    list(3, `OfflineHls_Stream_Video_${size.letter}Q.m3u8`, "Video"),
    list(4, sound, "Audio"),
  ];
}

function manifest({ kind, size, variant, isV6 }: Stream): StreamPart {
  const extension = isV6 ? "lds" : "mpd";
  const media = kind === fileType.ENCRYPTED_AUDIO ? "Audio" : `Video_${size.letter}Q`;
  return {
    number: 1,
    remote: `OfflineDash_${media}_${variant}.${extension}`,
    ending: `stream_${variant}.${extension}`,
    isManifest: true,
  };
}

/** The files of an encrypted video or audio stream. The file that the player opens comes first. */
export function streamPartsOf(stream: Stream): StreamPart[] {
  const { kind, stem, size, isV6 } = stream;
  const picture = {
    number: 5,
    remote: isV6 ? `v${size.letter}QStream.mp4` : `${stem}dash${size.word}QualityVideoStream.mp4`,
    ending: "videostream.mp4",
  };
  const sound = {
    number: 6,
    remote: isV6 ? "aStream.mp4" : `${stem}dashAudioStream.mp4`,
    ending: "audiostream.mp4",
  };
  const lists = device.isIos ? playlists(stream) : [manifest(stream)];
  return kind === fileType.ENCRYPTED_AUDIO ? [...lists, sound] : [...lists, picture, sound];
}
