/*
 * Renders one entry of the chat. The type of the message selects the form: a centred line for a
 * start message, a translated sentence for joining or leaving, and name, time and text for the
 * rest.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { firebaseMessageType } from "@/core/enums";
import { getTimeFromNow } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Divider } from "@/ui-mobile/loading";
import { DiscussionAvatar } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import type { ShownMessage } from "./messages";

interface RowProps {
  message: ShownMessage;
  isOwn: boolean;
}

const { START, MESSAGE, JOIN, LEFT } = firebaseMessageType;
const presence: Partial<Record<number, "joinedTheRoom" | "leftTheRoom">> = {
  [JOIN]: "joinedTheRoom",
  [LEFT]: "leftTheRoom",
};

function Heading({ message, isOwn }: RowProps) {
  const { t } = useTranslation("player");
  // Undefined for ordinary messages and for unknown types, which then get the heading with name
  // and time.
  const came = presence[message.type];
  if (came)
    return (
      <Text category="p2" appearance="hint">
        {t(came, { name: isOwn ? t("liveChatCurrentUserName") : message.userName })}
      </Text>
    );
  // The row has no timer, so the relative time is only as recent as its last render.
  const time = message.isOnItsWay ? t("common:loadingMessages.sending") : getTimeFromNow(message.timestamp);
  return (
    <View style={styles.heading}>
      <Text category="s1" numberOfLines={1} style={styles.name}>
        {message.userName}
      </Text>
      <Text category="c1" appearance="hint" style={styles.time}>
        {` • ${time}`}
      </Text>
    </View>
  );
}

/** Anybody in the chat can write a message, so its text is never rendered as HTML. */
export const MessageRow = memo(function MessageRow({ message, isOwn }: RowProps) {
  if (message.type === START)
    return (
      <Text category="s1" style={styles.start}>
        {message.message}
      </Text>
    );
  // For joining and leaving, the stored text, such as "user joined", is not shown, because the
  // heading already says it in the learner's language. A message whose text was invalid has an
  // empty string here and shows only its heading.
  return (
    <View>
      <View style={[styles.row, message.isOnItsWay && styles.pale]}>
        <DiscussionAvatar profilePhotoUrl={message.profilePhoto} />
        <View style={styles.words}>
          <Heading message={message} isOwn={isOwn} />
          {message.type === MESSAGE && Boolean(message.message) && (
            <Text category="p2">{message.message}</Text>
          )}
        </View>
      </View>
      <Divider />
    </View>
  );
});

/**
 * The name may shrink and is cut to one line, while the time keeps its width, so a long name can't
 * push the time out of the row.
 */
const styles = StyleSheet.create({
  start: { padding: 12, textAlign: "center" },
  row: { flexDirection: "row", gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  pale: { opacity: 0.5 },
  words: { flex: 1, gap: 2 },
  heading: { flexDirection: "row", alignItems: "baseline" },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
});
