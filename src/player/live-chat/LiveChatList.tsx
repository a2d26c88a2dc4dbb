import { useEffect, useRef } from "react";
import { FlatList, StyleSheet } from "react-native";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { Composer } from "./Composer";
import { MessageRow } from "./MessageRow";
import type { ShownMessage } from "./messages";
import type { LiveRoom } from "./useLiveRoom";
import { useMessages } from "./useMessages";

/** Messages of a chat room. The newest is at the bottom, next to the input field. */
export function LiveChatList({ room }: { room: LiveRoom }) {
  const { t } = useTranslation("player");
  const { sharedUserId } = useStore("selectSharedUserId");
  const messages = useMessages(room.place, room.access.lose);
  const list = useRef<FlatList<ShownMessage>>(null);
  const { all: drafts, forgetArrived } = room.drafts;
  // If a message was sent but the response was lost, the message is in the room and also back in the drafts.
  // It is then removed from the drafts. Either list can change last, so the effect depends on both.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => forgetArrived(messages), [messages, drafts, forgetArrived]);
  const showNewest = () => setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: true }));
  return (
    <>
      <Layout level="1" style={styles.head}>
        <Text category="s1" role="heading">
          {t("liveChat")}
        </Text>
      </Layout>
      <Divider />
      <FlatList
        ref={list}
        inverted
        data={messages}
        keyExtractor={({ id }) => id}
        updateCellsBatchingPeriod={40}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <MessageRow message={item} isOwn={String(item.userId) === String(sharedUserId)} />
        )}
      />
      <Divider />
      <Composer drafts={room.drafts} onSent={showNewest} />
    </>
  );
}

const styles = StyleSheet.create({ head: { paddingHorizontal: 16, paddingVertical: 12 } });
