import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { VideoFault, VideoProps } from "./contract";
import { NativePlayer } from "./NativePlayer";

type Play = (sound: VideoProps | undefined) => void;
const Stage = createContext<Play | undefined>(undefined);

/** Props of the audio player while it waits for the next sound. */
const rest: VideoProps = { uri: "", isPlaying: false, playsInBackground: true };

/**
 * Keeps the audio player mounted while the lesson changes. A new player couldn't start in the background, so the sound
 * of the next lesson reuses the existing player.
 */
export function SoundStage({ children }: { children: ReactNode }) {
  const [sound, setSound] = useState<VideoProps>();
  const hasFailed = useRef(false);
  const [play] = useState(() => (next: VideoProps | undefined) => {
    // After an error, a player no longer works. It is unmounted, so that the next sound gets a new player.
    setSound(next ?? (hasFailed.current ? undefined : rest));
    hasFailed.current = false;
  });
  const fail = (fault: VideoFault) => {
    hasFailed.current = true;
    sound?.onError?.(fault);
  };
  return (
    <Stage.Provider value={play}>
      {sound && (
        <View style={styles.stage}>
          <NativePlayer {...sound} onError={fail} />
        </View>
      )}
      {children}
    </Stage.Provider>
  );
}

function Sound({ play, ...sound }: VideoProps & { play: Play }) {
  useEffect(() => play(sound));
  useEffect(() => () => play(undefined), [play]);
  return null;
}

export function VideoPlayer(props: VideoProps) {
  const play = useContext(Stage);
  return play && props.playsInBackground ? <Sound {...props} play={play} /> : <NativePlayer {...props} />;
}

const styles = StyleSheet.create({ stage: { position: "absolute", width: 0, height: 0 } });
