/*
 * Lists the replies to a ticket, each as an avatar beside a DetailsCard, or shows a message if
 * there are none. The order is that of the given array, since nothing is sorted here.
 */
import { StyleSheet, View } from "react-native";
import { pictureSource } from "@/assets";
import { useTranslation } from "@/i18n";
import { Avatar } from "@/ui-mobile/images";
import { EmptyComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import type { TicketReply } from "../models";
import { DetailsCard } from "./DetailsCard";

/** Returns the URL of the photo. Relative paths are ignored, because the app can't load an image without a host. */
const photoOf = ({ replierPhoto }: TicketReply) =>
  replierPhoto && !replierPhoto.startsWith("/") ? replierPhoto : undefined;

/**
 * Photos pass through photoOf first: for "/a.png" the avatar gets the same source as for a reply
 * without a photo.
 */
export function TicketReplies({ ticketReplies }: { ticketReplies: TicketReply[] }) {
  const { t } = useTranslation("support");
  // Returns early, so the heading never shows a count of 0.
  if (!ticketReplies.length) return <EmptyComponent title={t("noReply")} />;
  return (
    <>
      <Text category="label" role="heading">
        {`${t("common.allReplies")} (${ticketReplies.length})`.toUpperCase()}
      </Text>
      {ticketReplies.map((reply) => (
        <View key={reply.id} style={styles.reply}>
          <Avatar size="small" source={pictureSource(photoOf(reply))} />
          <DetailsCard
            style={styles.words}
            title={reply.replierName}
            lastUpdate={reply.updatedAt}
            text={reply.replyMessage}
          />
        </View>
      ))}
    </>
  );
}

/**
 * The card takes the width that the avatar leaves, so long replies wrap beside it.
 */
const styles = StyleSheet.create({
  reply: { flexDirection: "row", gap: 12 },
  words: { flex: 1 },
});
