/*
 * Shows the chat's input field and send button. The text is kept in `drafts`, so the component has
 * no state of its own and can be unmounted without losing a message. Sending hands the text to the
 * drafts, closes the keyboard and then informs the parent.
 */
import { Keyboard, StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Input } from "@/ui-mobile/fields";
import { IconButton } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { useTavoroCtx } from "@/ui-mobile/theme";
import type { LiveRoom } from "./useLiveRoom";

const MOST_LETTERS = 200;

interface ComposerProps {
  drafts: LiveRoom["drafts"];
  onSent: () => void;
}

/** Input field for a chat message. A message that couldn't be sent is put back into the field. */
export function Composer({ drafts, onSent }: ComposerProps) {
  const { t } = useTranslation("player");
  const fontFamily = useTavoroCtx().fontNames?.regularFont;
  const send = () => {
    // Text made only of spaces passes this check. `drafts.send` then removes it without posting
    // anything.
    if (!drafts.text) return;
    drafts.send();
    Keyboard.dismiss();
    onSent();
  };
  // `hasRefused` also covers refused messages that wait behind the text in the field, so the error
  // can be visible while a newer message is being typed.
  return (
    <Layout level="1" style={styles.bar}>
      <Input
        multiline
        placeholder={t("liveChatAddComment")}
        maxLength={MOST_LETTERS}
        value={drafts.text}
        onChangeText={drafts.write}
        status={drafts.hasRefused ? "error" : "basic"}
        caption={drafts.hasRefused ? t("payment:tryAgain") : undefined}
        style={styles.field}
        textStyle={[styles.text, { fontFamily }]}
      />
      <IconButton
        name={iconConstants.paperplane}
        appearance="ghost"
        size="medium"
        status={drafts.text ? "primary" : "basic"}
        accessibilityLabel={t("discussion:sendComment")}
        onPress={send}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "flex-start", paddingStart: 16, paddingVertical: 8 },
  field: { flex: 1 },
  text: { maxHeight: 96, minHeight: 0, textAlignVertical: "center" },
});
