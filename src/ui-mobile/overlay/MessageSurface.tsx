/*
 * Reads the current messages from the store and places each one at the top, middle or bottom of
 * its surface. The sign of a message's position selects the side, and its size is the distance
 * from that edge. A toast and a snackbar on the same side are stacked, toast first.
 */
import { useContext, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { MessageBox } from "./MessageBox";
import {
  type Channel,
  getMessages,
  hideMessage,
  type Message,
  type Messages,
  positions,
  subscribeToMessages,
} from "./messageStore";
import { useIsTopSurface } from "./surfaces";
import { useBottomEdge } from "./useBottomEdge";

const channels: Channel[] = ["toast", "snackbar"];
const sides = { top: "flex-start", middle: "center", bottom: "flex-end" } as const;

const positionOf = ({ options }: Message) => options.position ?? positions.BOTTOM;
const sideOf = (message: Message): keyof typeof sides => {
  const position = positionOf(message);
  if (position === 0) return "middle";
  return position > 0 ? "top" : "bottom";
};

function Side({ side, messages }: { side: keyof typeof sides; messages: Messages }) {
  const bottom = useBottomEdge();
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  // Keeps the channels that have a message for this side, which is why the casts to `Message`
  // below hold.
  const here = channels.filter((channel) => {
    const message = messages[channel];
    return message && sideOf(message) === side;
  });
  // Messages on one side share the largest distance: positions of -20 and -50 give 50. The leading
  // 0 covers a side without messages, where `Math.max` would otherwise return -Infinity.
  const distance = Math.max(0, ...here.map((channel) => Math.abs(positionOf(messages[channel] as Message))));
  const edges = { paddingTop: top + distance, paddingBottom: bottom + distance };
  return (
    <View pointerEvents="box-none" style={[styles.side, { justifyContent: sides[side] }, edges]}>
      {here.map((channel) => {
        const message = messages[channel] as Message;
        return <MessageBox key={channel} message={message} onHide={() => hideMessage(channel, message)} />;
      })}
    </View>
  );
}

/**
 * Renders the current toast and snackbar. The app and each open modal contain a `MessageSurface`, but only the one that
 * was mounted last renders the messages.
 */
export function MessageSurface() {
  const messages = useSyncExternalStore(subscribeToMessages, getMessages, getMessages);
  const isTop = useIsTopSurface();
  // Hooks must run on each render, so this exit comes after both of them.
  if (!isTop || !channels.some((channel) => messages[channel])) return null;
  return (
    <>
      <Side side="top" messages={messages} />
      <Side side="middle" messages={messages} />
      <Side side="bottom" messages={messages} />
    </>
  );
}

const styles = StyleSheet.create({
  side: { ...StyleSheet.absoluteFill, zIndex: 2, gap: 8 },
});
